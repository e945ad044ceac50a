import type { Locator, Page } from 'playwright-core';
import { type Owner, SAMPLE, type TestApp } from './app.ts';
import { waitForHome } from './home.ts';

/** Opens a phone for one test, and closes it afterwards. */
export async function takePhone(
  app: TestApp,
  test: Owner,
  options?: Parameters<TestApp['openPhone']>[0],
): Promise<Page> {
  const page = await app.openPhone(options);
  test.after(() => page.context().close());
  return page;
}

/** Returns the id by which the service knows the phone. Waits until the app has started. */
export async function deviceOf(page: Page): Promise<string | null> {
  const found = await page.waitForFunction(() => localStorage.getItem('velmor-money-device-id'));
  return found.jsonValue();
}

/** The page of the single sign-on service, which the app shows in a frame. */
export const hostedPage = (page: Page) => page.frameLocator('iframe');

export const button = (place: Page | Locator, name: string | RegExp) =>
  place.getByRole('button', { name, exact: true });

export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

/** Goes from the first screen to the login page and enters the email. */
export async function enterEmail(page: Page, email: string): Promise<void> {
  await button(page, 'Have an account? Log in').click();
  await field(page, 'Email Address').and(page.locator(':focus')).fill(email);
  await button(page, 'Continue').click();
}

export async function enterPassword(page: Page, password: string): Promise<void> {
  await page.getByLabel('Password', { exact: true }).fill(password);
  await button(page, 'Continue').click();
}

export async function signIn(page: Page, { email, password } = SAMPLE): Promise<void> {
  await enterEmail(page, email);
  await enterPassword(page, password);
  await waitForHome(page);
}

/** Closes the message that the user was logged out, and signs the user in again. */
export async function signInAgain(page: Page, user = SAMPLE): Promise<void> {
  await page.getByText('You’ve been logged out').waitFor();
  await button(page, 'OK').click();
  await signIn(page, user);
}
