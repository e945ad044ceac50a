/*
 * Serves a tiny page from a temporary folder and opens it in a real browser at several window
 * sizes. On a wide screen the page must run inside a frame 412 pixels wide, on a phone without
 * one. In both cases the address and the history must behave alike.
 */
import assert from 'node:assert/strict';
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, test } from 'node:test';
import { openBrowser } from '../../e2e/support/browser.ts';
import { startTestService } from '../testing.ts';

const webRoot = mkdtempSync(join(tmpdir(), 'web-'));
// The page prints its path and width, so one text reveals both. pushState fires no popstate event,
// so the button has to call show itself.
writeFileSync(
  join(webRoot, 'index.html'),
  `<!doctype html><html><head></head><body><main></main><button>Next</button><script>
    const show = () => {
      document.querySelector('main').textContent = location.pathname + ' ' + innerWidth;
    };
    addEventListener('popstate', show);
    document.querySelector('button').onclick = () => {
      history.pushState(null, '', location.pathname + '/next');
      show();
    };
    show();
  </script></body></html>`,
);

const { url } = await startTestService(webRoot);
const browser = await openBrowser();
after(() => browser.close());

for (const { screen, width, from = width, frames } of [
  { screen: 'a wide screen', width: 1280, frames: 2 },
  { screen: 'a wide screen whose window was narrow at first', width: 1280, from: 412, frames: 2 },
  { screen: 'a phone', width: 412, frames: 1 },
]) {
  test(`on ${screen}, the app stays as wide as a phone while the user moves between pages`, async () => {
    const page = await browser.newPage({
      viewport: { width: from, height: 1000 },
      screen: { width, height: 1000 },
    });
    // Waits for the text, because navigation finishes later than the call that starts it. The
    // count of frames includes the main one, so 2 means one iframe.
    const isAt = async (path: string) => {
      await page.waitForFunction(
        (text) =>
          (document.querySelector('iframe')?.contentDocument ?? document).querySelector('main')
            ?.textContent === text,
        `${path} 412`,
      );
      assert.equal(page.url(), url + path);
      assert.equal(page.frames().length, frames);
    };
    // The last frame is the iframe on a wide screen and the page itself on a phone.
    const pressNext = () => page.frames().at(-1)!.click('button');

    await page.goto(`${url}/linked`);
    // Changes the size only in the case that starts at 412 and grows to 1280 after loading.
    await page.setViewportSize({ width, height: 1000 });
    await isAt('/linked');
    await pressNext();
    await pressNext();
    await isAt('/linked/next/next');
    await page.reload();
    await isAt('/linked/next/next');
    await page.goBack();
    await isAt('/linked/next');
    await page.goBack();
    await isAt('/linked');
    await page.goForward();
    await isAt('/linked/next');
  });
}
