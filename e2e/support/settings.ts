import type { Page } from 'playwright-core';
import type { TestApp } from './app.ts';
import { button } from './signIn.ts';

export async function openSetting(page: Page, row: string): Promise<void> {
  await button(page, 'Settings Menu').click();
  await button(page, row).click();
}

export const failOnce = (app: TestApp, operation: string) =>
  app.service('POST', '/test/controls', { operation, status: 500 });

export async function lastMail(app: TestApp, to: string) {
  const path = `/test/mail?to=${encodeURIComponent(to)}`;
  return (await app.service<{ link: string; code: string }[]>('GET', path)).at(-1)!;
}

/** Opens a link of a mail in a browser of its own. */
export async function openMailed(app: TestApp, link: string): Promise<Page> {
  const page = await app.browser.newPage({ viewport: { width: 412, height: 915 } });
  await page.goto(link);
  return page;
}
