import type { Page } from 'playwright-core';
import { button, signIn } from './signIn.ts';

/** Signs a new phone in and goes to its list of transactions. */
export async function openTransactionsTab(page: Page): Promise<Page> {
  await signIn(page);
  await button(page, 'Not now').click();
  await page.getByRole('tab', { name: 'Transactions' }).click();
  return page;
}
