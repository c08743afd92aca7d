import { drawPdf, text } from '../drawPdf';
import type { SandboxCopy } from '../SandboxCopy';

/** What the component gallery shows: it takes a form and sends a letter. */
export function addGallery(bank: SandboxCopy) {
  bank.api.post('/gallery/address', async c => {
    await new Promise(resolve => setTimeout(resolve, 1500));
    return c.json({});
  });
  bank.http.get('/api/ac/v1/gallery/letter', c => {
    const page = (number: number) => [text(72, 120, `Page ${number} of a letter`, { size: 30, isBold: true })];
    return c.body(drawPdf([page(1), page(2), page(3)]));
  });
}
