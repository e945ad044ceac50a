import assert from 'node:assert/strict';
import { DateTime } from 'luxon';
import type { Owner } from './app.ts';
import { eventually } from './eventually.ts';
import { signedCents } from './money.ts';
import { openPhone, type PhoneOptions } from './phone.ts';
import { unless } from './hands.ts';

export interface Listed {
  id: string;
  /** In cents. Income is negative. */
  amount: number;
  shortName: string;
  ignoredFrom: string | null;
}

/**
 * Returns the first day of a month. `month(0)` is the current month, and `month(1)` the previous
 * one.
 */
export const month = (ago: number) =>
  DateTime.local().setLocale('en-US').startOf('month').minus({ months: ago });

/**
 * Opens a signed-in phone with its own sample data. Returns functions with which the tests of
 * categories, tags and transactions control the app.
 */
export async function openOrganize(test: Owner, options?: PhoneOptions) {
  const phone = await openPhone(test, options);
  const { page, inFront, control, press, fail, follow } = phone;
  page.setDefaultTimeout(20_000);
  // Closes the tip for the watchlist's stars whenever it appears. Playwright looks for the tip
  // before each step, so this uses a plain selector, which is faster than a search by role.
  const tip = page.locator('[aria-label="close tooltip"]').first();
  await page.addLocatorHandler(tip, () => tip.click());
  /**
   * Opens the watchlist's own screen. Waits for its options button, because the dashboard shows the
   * same cards, but not this button.
   */
  const openWatchlist = async (): Promise<void> => {
    await follow('/dashboard/watchlists');
    await control('Watchlist Options').waitFor();
  };
  const readTotal = async () =>
    signedCents(await page.getByTestId('transactions_total').locator(inFront).innerText());

  return {
    ...phone,
    readTotal,
    /**
     * Returns a month's bar in the chart above a list of transactions. `barOf(0)` is the bar of the
     * current month, and `barOf(1)` that of the previous one.
     */
    barOf: (ago: number) => control(new RegExp(`^${month(ago).toFormat('MMM yy')}, `)),
    openWatchlist,
    rows: page.getByTestId('transaction_row').locator(inFront),
    seeTotal: (cents: number) => eventually(async () => assert.equal(await readTotal(), cents)),
    back: () => press(/^(Go )?back/i),
    choose: (role: 'radio' | 'checkbox' | 'switch' | 'tab', name: string | RegExp) =>
      page.getByRole(role, { name }).locator(inFront).first().click(),
    valueOf: (name: string) =>
      page.getByRole('textbox', { name }).locator(inFront).first().inputValue(),
    async openWatched(name: string) {
      await openWatchlist();
      await control(name).click({ position: { x: 20, y: 100 } });
    },
    list: async (filter: string): Promise<Listed[]> => {
      const { transactions } = await phone.ask(`transactions(first: 500, ${filter}) {
        edges { node { id amount shortName ignoredFrom } } }`);
      return transactions.edges.map(({ node }: { node: Listed }) => node);
    },
    /**
     * Holds back the requests of an operation. The returned function releases them and waits for
     * the response.
     */
    async hold(operation: string): Promise<() => Promise<unknown>> {
      const { promise: isReleased, resolve: release } = Promise.withResolvers<void>();
      await page.route('**/graphql', async (route) => {
        if (route.request().postData()?.includes(operation)) await isReleased;
        await route.continue();
      });
      return () => {
        const answer = page.waitForResponse((response) =>
          Boolean(response.request().postData()?.includes(operation)),
        );
        release();
        return answer;
      };
    },
    /**
     * Tries to save a change three times. The service refuses the first request, and its response
     * to the second one is lost. With `showsItself`, there is no third attempt, because the screen
     * already shows the change.
     */
    saveDespiteFailures: async (
      operation: string,
      save: string | (() => Promise<unknown>),
      complaint: string | RegExp,
      { showsItself = false } = {},
    ) => {
      const attempt = typeof save === 'string' ? () => press(save) : save;
      // Ignores the hidden copy of the message for screen readers, because it stays in the page
      // longer than the message.
      const said = page.getByText(complaint, { exact: true }).locator(unless('[role=status]'));
      for (const how of [{ status: 500 }, { drop: true }]) {
        await fail(operation, how);
        await attempt();
        await said.waitFor();
        // An alert has to be closed, but a toast closes by itself.
        if (await control('OK').isVisible()) await press('OK');
        await said.waitFor({ state: 'detached' });
      }
      if (!showsItself) await attempt();
    },
  };
}

export type OrganizePhone = Awaited<ReturnType<typeof openOrganize>>;
