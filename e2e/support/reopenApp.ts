import type { Page } from 'playwright-core';

/**
 * Puts the app into the background and returns to it. In between, sets the global variables in
 * `changes`, for example to move the clock.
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
