import type { Page } from 'playwright-core';

/**
 * Lets a test move the page's time forward. Playwright's clock resets `performance.now()` to zero,
 * but the app compares it with the times of earlier taps. So this function restores the former
 * value.
 */
export async function controlClock(page: Page): Promise<Page['clock']> {
  const elapsed = await page.evaluate(() => performance.now());
  await page.clock.install();
  await page.clock.fastForward(elapsed);
  return page.clock;
}
