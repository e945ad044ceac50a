import type { Frame, Page } from 'playwright-core';

/**
 * Opens another site in a frame or pop-up, and waits until the app has received that site's
 * message.
 */
export async function postFromOtherSite(page: Page, target: Frame, message: object): Promise<void> {
  const script = `(opener ?? parent).postMessage(${JSON.stringify(message)}, '*')`;
  await page
    .context()
    .route('http://evil.example/', (route) =>
      route.fulfill({ contentType: 'text/html', body: `<script>${script}</script>` }),
    );
  await page.evaluate(() =>
    addEventListener('message', ({ origin }) => {
      if (origin === 'http://evil.example') document.body.dataset['heard'] = 'stranger';
    }),
  );
  await target.evaluate(() => void setTimeout(() => location.assign('http://evil.example/')));
  await page.locator('body[data-heard="stranger"]').waitFor({ state: 'attached' });
}
