import { createReadStream, existsSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import type { Browser, Page } from 'playwright-core';

const TYPES: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.ttf': 'font/ttf',
  '.png': 'image/png',
};

/** Serves the built gallery of the app's components. */
export async function serveGallery(folder: string): Promise<{ url: string; close: () => void }> {
  const server = createServer((request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://gallery');
    const wanted = path.join(folder, path.normalize(decodeURIComponent(pathname)));
    const file = existsSync(wanted) && path.extname(wanted) ? wanted : `${folder}/index.html`;
    response.setHeader('content-type', TYPES[path.extname(file)] ?? 'application/octet-stream');
    createReadStream(file).pipe(response);
  });
  await new Promise<void>((resolve) => server.listen(0, resolve));
  const { port } = server.address() as AddressInfo;
  return { url: `http://localhost:${port}`, close: () => server.close() };
}

export interface GalleryView {
  /**
   * The only family of components to show, such as `Buttons`. If missing, all families are shown.
   */
  family?: string;
  /** The families of components to leave out. */
  without?: readonly string[];
  scheme: 'light' | 'dark';
  width: number;
  /** The user's text size, as a factor of the normal size. */
  textScale: number;
}

/** Opens the gallery in a window with the width, color scheme and text size of `view`. */
export async function openGallery(browser: Browser, url: string, view: GalleryView): Promise<Page> {
  const page = await browser.newPage({
    viewport: { width: view.width, height: 915 },
    colorScheme: view.scheme,
    reducedMotion: 'reduce',
  });
  // The app reads the browser's text size before it renders, so the page itself must contain the
  // size.
  await page.route(
    (address) => address.pathname === '/',
    async (route) => {
      const response = await route.fetch();
      const html = await response.text();
      const size = `<html style="font-size:${16 * view.textScale}px"`;
      await route.fulfill({ response, body: html.replace('<html', size) });
    },
  );
  const query = new URLSearchParams({ scheme: view.scheme });
  if (view.family) query.set('family', view.family);
  for (const family of view.without ?? []) query.append('without', family);
  await page.goto(`${url}/?${query}`);
  await page
    .getByTestId(/^gallery-/)
    .first()
    .waitFor();
  await page.evaluate(() => document.fonts.ready);
  return page;
}
