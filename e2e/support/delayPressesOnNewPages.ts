import type { Page } from 'playwright-core';

/**
 * Playwright checks this before each press. A plain selector would search the whole page for shadow
 * roots.
 */
const ARRIVING = 'css:light=html[data-arriving]';

/**
 * While a page is new, the app ignores presses to prevent accidental taps. So this delays a test's
 * presses.
 */
export const delayPressesOnNewPages = (page: Page): Promise<void> =>
  page.addLocatorHandler(page.locator(ARRIVING), async () => {});
