/*
 * Takes a phone with the sample user to the transactions by pressing their tab.
 */
import type { Page } from 'playwright-core';
import { SCREEN_WITHOUT_DASHBOARD, SAMPLE, type TestApp } from './app.ts';

export async function openTransactionsTab(app: TestApp): Promise<Page> {
  const page = await app.openPhone({ user: SAMPLE.email, link: SCREEN_WITHOUT_DASHBOARD });
  await page.getByRole('tab', { name: 'Transactions' }).click();
  // Only the click was awaited, so the tab's content may still be loading.
  return page;
}
