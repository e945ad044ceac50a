import assert from 'node:assert/strict';
import type { Owner } from './app.ts';
import { eventually } from './eventually.ts';
import { wholeDollars } from './money.ts';
import { openPhone, type PhoneOptions } from './phone.ts';

interface Totals {
  asset: number;
  debt: number;
}

export async function openNetWorth(test: Owner, options?: PhoneOptions) {
  const phone = await openPhone(test, options);
  const { page, inFront, follow, press, type } = phone;

  const tab = (name: string) =>
    page.getByRole('tab', { name, exact: true }).locator(inFront).last().click();

  const isChosen = (name: string) =>
    page.getByRole('tab', { name, selected: true }).locator(inFront).first().waitFor();

  const seeTotal = (name: string, cents: number) =>
    page.getByTestId(`total of ${name}`).getByText(wholeDollars(cents), { exact: true }).waitFor();

  /**
   * Returns the latest totals of the net worth chart. Also adds up the single assets and debts,
   * which must give the same totals.
   */
  async function read(useEquity: boolean) {
    const { netWorth } = await phone.ask(`netWorth {
      netWorthHistory(interval: week, useEquity: ${useEquity}) { asset debt }
      assets { includeInNetWorth cents: valueCents }
      debts { includeInNetWorth cents: balanceCents } }`);
    const sum = (rows: { includeInNetWorth: boolean; cents: number }[]) =>
      rows.reduce((total, row) => total + (row.includeInNetWorth ? row.cents : 0), 0);
    return {
      chart: netWorth.netWorthHistory.at(-1) as Totals,
      rows: { asset: sum(netWorth.assets), debt: sum(netWorth.debts) },
    };
  }

  return {
    ...phone,
    tab,
    seeTotal,
    totals: async (useEquity = false) => (await read(useEquity)).chart,
    /**
     * Checks these totals in the service's data, on the dashboard, and on the tabs Assets, Debt and
     * Summary. Ends on the Summary tab.
     */
    async agreeOn({ asset, debt }: Totals) {
      const totals = { asset, debt };
      await eventually(async () =>
        assert.deepEqual(await read(false), { chart: totals, rows: totals }),
      );
      await follow('/dashboard');
      await isChosen('Dashboard');
      await page
        .getByTestId('chart_card_net_worth')
        .getByText(wholeDollars(asset - debt), { exact: true })
        .first()
        .waitFor({ state: 'attached' });
      await follow('/dashboard/grow/assets');
      await isChosen('Assets');
      await seeTotal('Total Assets', asset);
      await tab('Debt');
      await seeTotal('Total Debt', debt);
      await tab('Summary');
      await seeTotal('Net Worth', asset - debt);
    },
    async answer(label: RegExp, text: string) {
      await type(label, text);
      await press('Continue');
    },
    async pickDate(label: RegExp) {
      await press(label);
      await press('Confirm');
    },
    async saveAmount() {
      await press('Save');
      await page.getByRole('button', { name: 'Backspace' }).waitFor({ state: 'detached' });
    },
    /** Types an amount with the keys of the amount sheet. */
    async keyIn(digits: string) {
      for (const key of digits) await press(key);
    },
  };
}
