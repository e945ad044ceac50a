import type * as Reader from 'pdfjs-dist';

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

/**
 * One canvas for each page. On a phone this runs inside the reader's page, which is given this very
 * file: it can import nothing.
 */
export async function drawPages(
  reader: typeof Reader,
  source: Parameters<typeof Reader.getDocument>[0],
): Promise<HTMLCanvasElement[]> {
  // Twice as fine as a plain screen needs, so that it bears being zoomed into.
  const width = innerWidth * Math.max(2, devicePixelRatio);
  // What a device has in place of Helvetica may be of another width.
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
