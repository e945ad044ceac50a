import type { Frame, Page } from 'playwright-core';

/** Leads a frame or pop-up to another site, and waits until the app has got that site's message. */
export async function speakAsStranger(page: Page, target: Frame, message: object): Promise<void> {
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
