import assert from 'node:assert/strict';
import { DateTime } from 'luxon';
import type { Owner } from './app.ts';
import { eventually } from './eventually.ts';
import { signedCents } from './money.ts';
import { openPhone, type PhoneOptions } from './phone.ts';
import { unless } from './hands.ts';

export interface Listed {
  id: string;
  /** In cents, money in below zero. */
  amount: number;
  shortName: string;
  ignoredFrom: string | null;
}

/** So many months ago. */
export const month = (ago: number) =>
  DateTime.local().setLocale('en-US').startOf('month').minus({ months: ago });

/** A signed-in phone on a household of its own, and what the flows that order transactions share. */
export async function openOrganize(test: Owner, options?: PhoneOptions) {
  const phone = await openPhone(test, options);
  const { page, inFront, control, press, fail, follow } = phone;
  page.setDefaultTimeout(20_000);
  // Stars explain themselves whenever they get to it. This is looked for at every step, and by its
  // role that would take a quarter of a flow's time.
  const tip = page.locator('[aria-label="close tooltip"]').first();
  await page.addLocatorHandler(tip, () => tip.click());
  /** The dashboard has the same cards, so the screen is known by its button first. */
  const openWatchlist = async (): Promise<void> => {
    await follow('/dashboard/watchlists');
    await control('Watchlist Options').waitFor();
  };
  const readTotal = async () =>
    signedCents(await page.getByTestId('transactions_total').locator(inFront).innerText());

  return {
    ...phone,
    readTotal,
    /** In the chart above a list of transactions. */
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
    /** Keeps the operation's next request from the service, until the answer is called. */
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
     * Saves three times: refused, carried out with its answer lost, and with success. Where the
     * screen then shows by itself what was carried out, there is no third time.
     */
    saveThroughTrouble: async (
      operation: string,
      save: string | (() => Promise<unknown>),
      complaint: string | RegExp,
      { showsItself = false } = {},
    ) => {
      const attempt = typeof save === 'string' ? () => press(save) : save;
      // What is read aloud stays in the page.
      const said = page.getByText(complaint, { exact: true }).locator(unless('[role=status]'));
      for (const how of [{ status: 500 }, { drop: true }]) {
        await fail(operation, how);
        await attempt();
        await said.waitFor();
        // An alert waits to be put away, a toast goes by itself.
        if (await control('OK').isVisible()) await press('OK');
        await said.waitFor({ state: 'detached' });
      }
      if (!showsItself) await attempt();
    },
  };
}

export type OrganizePhone = Awaited<ReturnType<typeof openOrganize>>;
