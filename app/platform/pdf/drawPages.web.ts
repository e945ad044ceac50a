import type * as Reader from 'pdfjs-dist';

async function drawPage(page: Reader.PDFPageProxy, width: number): Promise<HTMLCanvasElement> {
  const viewport = page.getViewport({ scale: width / page.getViewport({ scale: 1 }).width });
  const canvas = document.createElement('canvas');
  canvas.width = viewport.width;
  canvas.height = viewport.height;
  canvas.style.cssText = 'display: block; width: 100%; margin-bottom: 8px';
  await page.render({ canvas, viewport }).promise;
  // Adds the page's text to the canvas element, because screen readers can't read the rendered
  // page.
  const { items } = await page.getTextContent();
  canvas.textContent = items.map((item) => ('str' in item ? item.str : '')).join(' ');
  return canvas;
}

/**
 * Renders each page of the document on a canvas. This file may import only types, because the
 * Android build copies its code into the page that renders PDFs.
 */
export async function drawPages(
  reader: typeof Reader,
  source: Parameters<typeof Reader.getDocument>[0],
): Promise<HTMLCanvasElement[]> {
  // Renders at least two pixels for each CSS pixel, so that the page stays sharp when the user
  // zooms in.
  const width = innerWidth * Math.max(2, devicePixelRatio);
  // Uses the fonts of the PDF package. In the device's own fonts, letters may be wider and overlap.
  const task = reader.getDocument({ useSystemFonts: false, ...(source as object) });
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
