import type { Page } from 'playwright-core';

/**
 * Puts the app into the background and returns to it. Meanwhile, the global values in `changes` are
 * set, such as the time.
 */
export const reopenApp = (page: Page, changes: object = {}): Promise<void> =>
  page.evaluate((changed) => {
    const turn = (value: DocumentVisibilityState) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    };
    turn('hidden');
    Object.assign(globalThis, changed);
    turn('visible');
  }, changes);
