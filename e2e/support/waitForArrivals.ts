import type { Page } from 'playwright-core';

/** A page that is just arriving takes no presses yet, so a test waits for it as a user does. */
export const waitForArrivals = (page: Page): Promise<void> =>
  page.addLocatorHandler(page.locator('html[data-arriving]'), async () => {});
