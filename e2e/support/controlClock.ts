import type { Page } from 'playwright-core';

/**
 * Lets a test move the page's time forward. Playwright's clock starts at zero, but the app compares the
 * times of taps. So this one continues where the page's own clock was.
 */
export async function controlClock(page: Page): Promise<Page['clock']> {
  const elapsed = await page.evaluate(() => performance.now());
  await page.clock.install();
  await page.clock.fastForward(elapsed);
  return page.clock;
}
