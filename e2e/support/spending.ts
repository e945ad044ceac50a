import type { Locator, Page } from 'playwright-core';
import { SCREEN_WITHOUT_DASHBOARD, type Owner, SAMPLE, type TestApp } from './app.ts';
import { withPushes } from './session.ts';
import { button, takePhone } from './signIn.ts';

/** Waits until the row with this label shows exactly this value. */
export const seeRow = (within: Locator, label: string, value: string) =>
  within
    .getByRole('button')
    .filter({ has: within.page().getByText(label, { exact: true }) })
    .getByText(value, { exact: true })
    .waitFor();

/** Opens a signed-in phone on the Spending tab, and closes the tab's introduction. */
export async function openSpending(app: TestApp, test: Owner, email = SAMPLE.email) {
  const page = await takePhone(app, test, {
    user: email,
    link: SCREEN_WITHOUT_DASHBOARD,
    prepare: withPushes(),
  });
  await page.getByRole('tab', { name: 'Spending' }).click();
  await button(page, 'View my spending').click();
  return page;
}

/**
 * Selects the period that is `count` periods before the current one, and waits until its amounts
 * are loaded.
 */
export async function stepBack(page: Page, count: number): Promise<void> {
  const bars = page.getByTestId('period-bars');
  await bars.locator('[aria-busy=true]').first().waitFor({ state: 'detached' });
  await bars
    .getByRole('button')
    .nth(-1 - count)
    .click();
  await bars.locator('[aria-busy=true]').first().waitFor({ state: 'detached' });
}
