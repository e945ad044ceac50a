import type { Page } from 'playwright-core';

/**
 * Catches what the app shares, so that no share sheet opens. Returns a function that waits for the
 * shared text.
 */
export async function catchShares(page: Page): Promise<() => Promise<string>> {
  await page.evaluate(() => {
    navigator.share = async (content) =>
      void Object.assign(globalThis, { sharedText: content?.text });
  });
  return async () =>
    (await page.waitForFunction(() => Reflect.get(globalThis, 'sharedText') as string)).jsonValue();
}
