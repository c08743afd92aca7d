import type { getDocument, PDFDocumentProxy } from 'pdfjs-dist';
import { startOnce } from '@/core/util/startOnce';

/** Where metro.config.js puts it. */
const viewerPath = '/pdf-viewer';

interface Viewer {
  getDocument: typeof getDocument;
  GlobalWorkerOptions: { workerSrc: string };
}

/** Opens a PDF in browsers; phones have a viewer of their own. */
export async function openPdf(bytes: Uint8Array): Promise<PDFDocumentProxy> {
  const { getDocument } = await loadViewer();
  // The worker takes what it gets away from the page.
  const data = bytes.slice();
  // Few systems have the fonts that every PDF may count on.
  const fonts = { standardFontDataUrl: `${viewerPath}/standard_fonts/`, useSystemFonts: false };
  return getDocument({ data, ...fonts }).promise;
}

const loadViewer = startOnce(async () => {
  const script = document.createElement('script');
  script.type = 'module';
  script.src = `${viewerPath}/pdf.min.mjs`;
  const loaded = new Promise((resolve, reject) => {
    script.onload = resolve;
    script.onerror = reject;
  });
  document.head.append(script);
  await loaded;
  const { pdfjsLib } = globalThis as unknown as { pdfjsLib: Viewer };
  pdfjsLib.GlobalWorkerOptions.workerSrc = `${viewerPath}/pdf.worker.min.mjs`;
  return pdfjsLib;
});
