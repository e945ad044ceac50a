import type { Page } from 'playwright-core';

/** Asked before each press: a plain selector would look for shadow roots in the whole page. */
const ARRIVING = 'css:light=html[data-arriving]';

/** A page that is just arriving takes no presses yet, so a test waits for it as a user does. */
export const waitForArrivals = (page: Page): Promise<void> =>
  page.addLocatorHandler(page.locator(ARRIVING), async () => {});
