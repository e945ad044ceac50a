import type { Page } from 'playwright-core';

interface Options {
  /** Chosen in the bank window's own list, where the app has not named one. */
  bank?: string;
  /** Each one is another connection at the same bank. */
  username?: string;
}

/** Goes through the open bank window, and shares the accounts of a bank that lets everyone in. */
export async function signInToBank(page: Page, { bank, username = 'sam' }: Options = {}) {
  const bankWindow = page.frameLocator('dialog[aria-label="Link your bank"] iframe');
  if (bank) await bankWindow.getByText(bank).click();
  await bankWindow.getByLabel('Username').and(bankWindow.locator(':focus')).fill(username);
  await bankWindow.getByLabel('Password').fill('any');
  await bankWindow.getByRole('button', { name: 'Log in' }).click();
  await bankWindow.getByRole('button', { name: 'Share' }).click();
}
