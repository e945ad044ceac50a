import type { Page } from 'playwright-core';

interface Options {
  /** The bank to select in the window, if the app has not selected one. */
  bank?: string;
  /** Use another username to add a second connection to the same bank. */
  username?: string;
}

/**
 * Signs in to a bank in the open bank window, and shares the accounts. Works only for banks that
 * accept any password.
 */
export async function signInToBank(page: Page, { bank, username = 'sam' }: Options = {}) {
  const bankWindow = page.frameLocator('dialog[aria-label="Link your bank"] iframe');
  if (bank) await bankWindow.getByText(bank).click();
  await bankWindow.getByLabel('Username').and(bankWindow.locator(':focus')).fill(username);
  await bankWindow.getByLabel('Password').fill('any');
  await bankWindow.getByRole('button', { name: 'Log in' }).click();
  await bankWindow.getByRole('button', { name: 'Share' }).click();
}
