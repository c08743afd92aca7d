import { printedPage } from './printedPage';

/** Opens the browser's print dialog with a text in HTML; there it can be kept as a PDF, too. */
export async function printPdf(html: string): Promise<void> {
  const frame = document.createElement('iframe');
  // Nothing in the text may run.
  frame.sandbox.add('allow-same-origin', 'allow-modals');
  frame.style.cssText = 'position: fixed; width: 0; height: 0; border: 0';
  frame.srcdoc = printedPage(html);
  const loaded = new Promise(resolve => frame.addEventListener('load', resolve));
  document.body.append(frame);
  await loaded;
  // Some browsers go on at once and print later.
  frame.contentWindow?.addEventListener('afterprint', () => frame.remove());
  frame.contentWindow?.print();
}
