/*
 * Changes accounts and bills one step at a time and checks that the screens still agree on the
 * amounts. A step makes its change in the app and answers by how many cents each sum should move;
 * a sum it leaves out should stay as it was. The steps build on each other in one session, so
 * their order matters, and the change of month comes last because it replaces the figures
 * altogether.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { SAMPLE } from './support/app.ts';
import { sumOf } from './support/money.ts';
import {
  ACCOUNTS,
  CATEGORY,
  lastWeek,
  readFigures,
  thisMonth,
} from './support/oneTruth/figures.ts';
import { GYM, openTruth } from './support/oneTruth/openTruth.ts';
import { button } from './support/signIn.ts';

const NEXT_MONTH = '2025-04-03';

test('all screens show the same amounts, whatever happens to accounts and bills', async (t) => {
  const truth = await openTruth(t);
  const { phone, calendar, step } = truth;
  const { app, page, inFront, press, text, type, follow, list } = phone;

  await step('an account is hidden together with its past transactions', async () => {
    const { id } = truth.figures.account(ACCOUNTS.otherCard)!;
    // Adds up what this account contributed under a filter and turns the sign around, because
    // hiding the account takes that amount away. Purchases of 1200 and 800 cents give -2000.
    const share = async (filter: string) =>
      -sumOf((await list(`${filter}, accountIds: ["${id}"]`)).map(({ amount }) => amount));
    // These amounts must be read before the account is hidden, as its transactions may no longer
    // be listed afterwards.
    const month = await share(`${thisMonth()}, metaCategory: spent`);
    const week = await share(`${lastWeek()}, metaCategory: spent`);
    const category = await share(`${thisMonth()}, transactionCategoryIds: ["${CATEGORY.id}"]`);
    // Without any spending last week, the step would pass for that sum even if hiding had no
    // effect.
    assert.ok(week < 0);
    await follow(`/dashboard/account/${id}`);
    for (const label of ['Edit account', /^Remove /, 'Yes, hide past data']) await press(label);
    // Waits for the dialog and the edit view to go away, so that no figures are read while the
    // change is still under way.
    await button(page, /^(Edit account|Yes, hide past data)$/)
      .first()
      .waitFor({ state: 'detached' });
    return { month, monthInBudget: month, week, category, categoryInBudget: category };
  });

  await step('a deposit to a goal changes two balances, but not the spending', async () => {
    await follow('/link/smartsavings');
    await press(new RegExp(`^${ACCOUNTS.goal}, `));
    await press('Deposit');
    await type(/^Amount/, '125.50');
    await press('Transfer');
    await text('Deposit processing').waitFor();
    // 125.50 dollars are 12,550 cents, which one balance gains and the other loses. The spending
    // sums are left out, so they must not change.
    return { goal: 12_550, checking: -12_550 };
  });

  await step('a subscription is canceled', async () => {
    await follow('/link/cancelsubscription');
    await page.getByPlaceholder('Search all subscriptions').locator(inFront).fill(GYM);
    for (const label of [`Tap to select ${GYM}`, 'Send the letter for me', /^Home club/]) {
      await press(label);
    }
    await page.getByPlaceholder('City/State').fill('Madison');
    await page.getByText(/Odana Road/).click();
    await press('Cancel subscription');
    await text('Cancellation letter is on the way').waitFor();
    await press('Done');
    await page.getByText('Cancellation letter is on the way').waitFor({ state: 'detached' });

    // Brings the cancellation forward on the service, so that the app can ask about its result
    // without a real wait.
    await app.service('POST', '/test/cancellation/advance', { user: SAMPLE.email, name: GYM });
    const { id } = truth.figures.charges.find(({ name }) => name === GYM)!;
    await follow(`/link/subscription-cancellation-letter-user-response/${id}`);
    await press('Yes');
    await text(/^This will save you/).waitFor();
    // Reads the figures anew, because those in truth date from before the cancellation. A canceled
    // subscription has no next charge.
    assert.equal((await readFigures(phone, [GYM])).charges[0]!.next, null);
    return {};
  });

  await step('a new month begins', async () => {
    // Must be replaced before the step ends, so that the figures read for the new month are about
    // these charges.
    truth.charges = ['Netflix', GYM];
    // The Spending tab still has March selected, which was the current month until now. It must
    // switch to April by itself.
    await follow('/dashboard/spending');
    await text(/^Total spend\s+in March/).waitFor();
    await calendar.sleepUntil(page, NEXT_MONTH);
    return 'anew';
  });
});
