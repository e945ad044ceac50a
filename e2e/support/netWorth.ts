import assert from 'node:assert/strict';
import type { TestContext } from 'node:test';
import { dollars, openRecurring } from './recurring.ts';

interface Totals {
  asset: number;
  debt: number;
}

export async function openNetWorth(
  test: TestContext,
  options?: Parameters<typeof openRecurring>[1],
) {
  const phone = await openRecurring(test, options);
  const { page, inFront, follow, press, type } = phone;

  async function seeTotal(path: string, name: string, cents: number) {
    await follow(`/dashboard/grow${path}`);
    await page
      .getByTestId(`total of ${name}`)
      .getByText(dollars(cents, 0), { exact: true })
      .waitFor();
  }
  const tab = (name: string) =>
    page.getByRole('tab', { name, exact: true }).and(inFront).last().click();

  /** The chart's last point. */
  const totals = async (): Promise<Totals> =>
    (
      await phone.ask('netWorth { netWorthHistory(interval: week) { asset debt } }')
    ).netWorth.netWorthHistory.at(-1);

  return {
    ...phone,
    tab,
    totals,
    /** The three tabs, which add their rows up, and the chart all say this. */
    async agreeOn({ asset, debt }: Totals) {
      await seeTotal('/assets', 'Total Assets', asset);
      await seeTotal('/debt', 'Total Debt', debt);
      await tab('Summary');
      await seeTotal('', 'Net Worth', asset - debt);
      assert.deepEqual(await totals(), { asset, debt });
    },
    async answer(label: RegExp, text: string) {
      await type(label, text);
      await press('Continue');
    },
    async pickDate(label: RegExp) {
      await press(label);
      await press('Confirm');
    },
  };
}
