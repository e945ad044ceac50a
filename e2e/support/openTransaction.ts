import type { Locator, Page } from 'playwright-core';
import { eventually } from './eventually.ts';
import { IN_FRONT } from './hands.ts';

/** Opens the details of a row. Presses the row again if the first press has only closed a tip. */
export async function openTransaction(page: Page, row: Locator): Promise<void> {
  const detail = page.getByRole('button', { name: 'Close Modal', exact: true }).locator(IN_FRONT);
  await eventually(async () => {
    if ((await detail.count()) > 0) return;
    await row.click({ timeout: 2000 });
    await detail.first().waitFor({ timeout: 3000 });
  });
}
