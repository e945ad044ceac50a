import type { Page } from 'playwright-core';
import { delayPressesOnNewPages } from './delayPressesOnNewPages.ts';

/** Opens the app in another tab of the same browser. */
export async function openTab(page: Page): Promise<Page> {
  const tab = await page.context().newPage();
  await delayPressesOnNewPages(tab);
  await tab.goto(new URL('/', page.url()).href);
  return tab;
}
