import type { Page } from 'playwright-core';

/**
 * Lets a test move the page's time forward. Playwright's clock sets `performance.now()` back to zero, but
 * the app compares the times of taps. So this clock first catches up with the page's own.
 */
export async function controlClock(page: Page): Promise<Page['clock']> {
  const elapsed = await page.evaluate(() => performance.now());
  await page.clock.install();
  await page.clock.fastForward(elapsed);
  return page.clock;
}
