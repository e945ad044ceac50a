import type { Page } from 'playwright-core';
import type { TestApp } from './app.ts';
import { button } from './signIn.ts';

export async function openSetting(page: Page, row: string): Promise<void> {
  await button(page, 'Settings Menu').click();
  await button(page, row).click();
}

/** Opens a link from a mail in a separate browser session. */
export async function openMailed(app: TestApp, link: string): Promise<Page> {
  const page = await app.browser.newPage({ viewport: { width: 412, height: 915 } });
  await page.goto(link);
  return page;
}
