import type { Page } from 'playwright-core';
import { waitForArrivals } from './waitForArrivals.ts';

/** Opens the app in another tab of the same browser. */
export async function openTab(page: Page): Promise<Page> {
  const tab = await page.context().newPage();
  await waitForArrivals(tab);
  await tab.goto(new URL('/', page.url()).href);
  return tab;
}
