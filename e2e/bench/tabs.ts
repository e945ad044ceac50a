import type { Locator, Page } from 'playwright-core';
import { SIGHTS, lookFor, whenSeen } from './sights.ts';

/**
 * The tabs whose opening time is measured. The Goals and Credit Report tabs are missing, because
 * the measured users have no goals and no credit report.
 */
export const TABS = ['Recurring', 'Spending', 'Transactions', 'Net Worth'] as const;

export type Tab = (typeof TABS)[number];

/** Returns the control that opens the tab. If the control is in the menu, opens the menu first. */
export async function reachTab(page: Page, name: Tab): Promise<Locator> {
  if (name === 'Net Worth') await page.getByRole('tab', { name: 'More' }).click();
  return page.getByRole('tab', { name }).first();
}

/**
 * Returns the milliseconds until the pressed tab shows an amount. The page itself measures this
 * time, because the test's commands reach it with a delay.
 */
export async function timeTab(page: Page, tab: Tab): Promise<number> {
  const opener = await reachTab(page, tab);
  await opener.hover();
  await page.evaluate(lookFor, SIGHTS.tabFigure);
  const pressedAt = await opener.evaluate((element: HTMLElement) => {
    const now = performance.now();
    element.click();
    return now;
  });
  const ms = (await whenSeen(page)) - pressedAt;
  if (ms < 0) throw new Error(`An amount was visible before ${tab} was opened.`);
  return ms;
}
