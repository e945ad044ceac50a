import type { Page } from 'playwright-core';

/**
 * Matches while a new page still ignores presses. Playwright checks this selector before each
 * press, so it must be fast. `css:light` skips the slow search in shadow roots.
 */
const ARRIVING = 'css:light=html[data-arriving]';

/**
 * Delays a test's presses while a page is new. The app ignores such early presses, to prevent
 * accidental taps.
 */
export const delayPressesOnNewPages = (page: Page): Promise<void> =>
  page.addLocatorHandler(page.locator(ARRIVING), async () => {});
