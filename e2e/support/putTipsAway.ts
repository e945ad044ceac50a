import type { Page } from 'playwright-core';

/** Lists teach their gestures whenever they get to it, and nothing else can be pressed meanwhile. */
export async function putTipsAway(page: Page): Promise<Page> {
  const tip = page.getByText(/^(Got it!|OK!)$/).and(page.locator(':not([inert] *)'));
  await page.addLocatorHandler(tip.first(), (shown) => shown.click());
  return page;
}
