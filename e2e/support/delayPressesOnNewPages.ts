import type { Page } from 'playwright-core';

/**
 * A selector for pages that are still new. Playwright checks it before each press. Without
 * `css:light`, it would also search the whole page for shadow roots, which is slow.
 */
const ARRIVING = 'css:light=html[data-arriving]';

/**
 * Delays a test's presses while a page is new, because the app then ignores them to prevent
 * accidental taps.
 */
export const delayPressesOnNewPages = (page: Page): Promise<void> =>
  page.addLocatorHandler(page.locator(ARRIVING), async () => {});
