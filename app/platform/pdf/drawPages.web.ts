import type * as Reader from 'pdfjs-dist';
import type { PdfProps } from './types';

/** Where the build puts the reader's files. */
const FOLDER = '/pdf-reader';

async function loadReader(): Promise<typeof Reader> {
  const address = `${FOLDER}/pdf.js`;
  const reader = (await import(/* @metro-ignore */ address)) as typeof Reader;
  reader.GlobalWorkerOptions.workerSrc = `${FOLDER}/pdf.worker.js`;
  return reader;
}

async function drawPage(page: Reader.PDFPageProxy, width: number): Promise<HTMLCanvasElement> {
  const viewport = page.getViewport({ scale: width / page.getViewport({ scale: 1 }).width });
  const canvas = document.createElement('canvas');
  canvas.width = viewport.width;
  canvas.height = viewport.height;
  canvas.style.cssText = 'display: block; width: 100%; margin-bottom: 8px';
  await page.render({ canvas, viewport }).promise;
  // Screen readers read what stands inside a canvas.
  const { items } = await page.getTextContent();
  canvas.textContent = items.map((item) => ('str' in item ? item.str : '')).join(' ');
  return canvas;
}

/** One canvas for each page, `width` dots wide. */
export async function drawPages(
  { uri, headers = {} }: PdfProps['source'],
  width: number,
): Promise<HTMLCanvasElement[]> {
  const task = (await loadReader()).getDocument({
    url: uri,
    httpHeaders: headers,
    // What a device has in place of Helvetica may be of another width.
    useSystemFonts: false,
    standardFontDataUrl: `${FOLDER}/fonts/`,
  });
  try {
    const pdf = await task.promise;
    const pages: HTMLCanvasElement[] = [];
    for (let number = 1; number <= pdf.numPages; number += 1)
      pages.push(await drawPage(await pdf.getPage(number), width));
    return pages;
  } finally {
    void task.destroy();
  }
}
