import type { Page } from 'playwright-core';

/**
 * Lets a test move the page's time forward. Playwright's clock restarts `performance.now()` at
 * zero. This restores the former value, because the app compares it with the times of earlier taps.
 */
export async function controlClock(page: Page): Promise<Page['clock']> {
  const elapsed = await page.evaluate(() => performance.now());
  await page.clock.install();
  await page.clock.fastForward(elapsed);
  return page.clock;
}
