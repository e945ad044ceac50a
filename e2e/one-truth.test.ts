/*
 * Follows the money through one long session: each step edits something, and then the figures from
 * the service and every screen are compared. A step answers with the expected differences in
 * cents, which are added to the sums read just before it. The figures are shared and renewed by
 * each step, so later steps find accounts and charges in them. The steps depend on their order,
 * because they work on the same user, and the last one moves the clock into another month.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { SAMPLE } from './support/app.ts';
import { liveOn } from './support/calendar.ts';
import { eventually } from './support/eventually.ts';
import { sumOf } from './support/money.ts';
import {
  ACCOUNTS,
  CATEGORY,
  lastWeek,
  readFigures,
  thisMonth,
  type Figures,
} from './support/oneTruth/figures.ts';
import { SCREENS, toTab, toTransactions } from './support/oneTruth/screens.ts';
import { listTip, openOrganize } from './support/organize.ts';
import { button } from './support/signIn.ts';

type Sums = Figures['sums'];

/** Last week lies within the month then, so that one edit moves both. */
const FIRST_DAY = '2025-03-12';
const NEXT_MONTH = '2025-04-03';
const GYM = 'Planet Fitness';

/**
 * For an edit that reaches everything at once: spending(-2500) expects the month, the week, the
 * category and both budget sums to fall by 25 dollars.
 */
const spending = (cents: number): Partial<Sums> => ({
  month: cents,
  monthInBudget: cents,
  week: cents,
  category: cents,
  categoryInBudget: cents,
});

test('no two screens disagree about the money, whatever is changed', async (t) => {
  // The calendar has to exist before the phone is opened, since it sets the phone's date while the
  // phone is being prepared.
  const calendar = liveOn(t, FIRST_DAY);
  const phone = await openOrganize(t, {
    variants: { 'educational-guidance': 'off' },
    prepare: calendar.setPhone,
  });
  const { app, page, inFront, press, text, type, follow, list } = phone;
  page.setDefaultTimeout(45_000);
  // Each is due within the week, which is as far as the dashboard looks.
  let charges = ['Adobe Creative Cloud', GYM];
  // Read once here, so that the figures are never undefined, and replaced in every step below.
  let figures = await readFigures(phone, charges);

  /** Does something that moves the sums by what it answers, and then reads every screen. */
  const step = (name: string, act: () => Promise<Partial<Sums> | 'anew'>) =>
    t.test(name, async (changed) => {
      // Each step starts from the transactions. The one that adds a transaction relies on this, as
      // it presses "More options" without going anywhere first.
      await toTransactions(phone);
      // Read right before the change, so that a step is measured only by its own effect and not by
      // those before it.
      const before = (await readFigures(phone, charges)).sums;
      const moves = await act();
      // The service may need a moment to take in a change. Each attempt replaces the figures, so
      // the screens below are compared with those that finally matched.
      await eventually(async () => {
        figures = await readFigures(phone, charges);
        // A new month starts the sums over, so there is no difference to predict. The screens must
        // still agree with the new figures.
        if (moves === 'anew') return;
        for (const key of Object.keys(before) as (keyof Sums)[]) {
          // A sum that the step doesn't mention must stay as it was. If the week was 9000 and the
          // answer is { category: 2500 }, the week must still be 9000 while the category grows by
          // 2500.
          assert.equal(figures.sums[key], before[key] + (moves[key] ?? 0), key);
        }
      });
      // One subtest for each screen, so that a failure names the screen. They run one after
      // another because they share the page.
      for (const [screen, read] of Object.entries(SCREENS)) {
        await changed.test(screen, () => read(phone, figures));
      }
    });

  /** Opens last week's largest purchase of a category that still counts in full. */
  async function openLargest(categoryId: string, view = 'edit'): Promise<number> {
    const purchases = await list(
      `${lastWeek()}, transactionCategoryIds: ["${categoryId}"], order: "reverse:amount"`,
    );
    // Sorted by amount from the top, so the first hit is the largest. Those ignored in an earlier
    // step are skipped, since changing them would not move every sum.
    const { id, amount } = purchases.find(({ ignoredFrom }) => !ignoredFrom)!;
    await follow(`/dashboard/transaction/${id}/${view}`);
    return amount;
  }

  // Hands back the amount, as the caller needs it to say by how much the sums should fall.
  async function ignore(choice: string): Promise<number> {
    const amount = await openLargest(CATEGORY.id);
    await press(/^Ignore/);
    await press(choice);
    await text('Ignore Transaction').waitFor({ state: 'detached' });
    return amount;
  }

  // What explains itself only once does so now, and not between two presses of a step.
  await page.removeLocatorHandler(listTip(page));
  for (const group of [/^Checking, /, /^Credit Cards, /, /^Savings, /]) await press(group);
  await phone.choose('tab', 'Transactions');
  for (const tip of ['Got it!', 'OK!']) await page.getByText(tip).click();
  await toTab(phone, 'Spending');
  await press('View my spending');
  await follow('/dashboard/weeklyReplay');
  await press(/Tap to go/);

  // An empty answer means that no sum may move. This shows that the screens agree before anything
  // is edited.
  await step('at first', async () => ({}));

  await step('a purchase gets another category', async () => {
    // Opens the category editor directly. The purchase comes from another category but stays
    // within the same week and month, so only the category sums grow.
    const amount = await openLargest('category_shopping', 'editCategory');
    await press(CATEGORY.label);
    // This control belongs to the list of transactions, so its return shows that the editor has
    // closed.
    await phone.control('Apply filter').waitFor();
    return { category: amount, categoryInBudget: amount };
  });

  await step('the budget ignores a purchase, which still is spending', async () => {
    const amount = await ignore('Ignore from Budgets');
    // Only the budget sums fall; the purchase still counts for the month, the week and the
    // category.
    return { monthInBudget: -amount, categoryInBudget: -amount };
  });

  await step('everything ignores a purchase', async () =>
    spending(-(await ignore('Ignore from Everything'))),
  );

  await step('a purchase is split, and half of it ignored', async () => {
    const amount = await openLargest(CATEGORY.id);
    for (const label of [/^Split/, 'Equal amounts', 'Add a split']) await press(label);
    const second = page.getByTestId('split_row').nth(1);
    const more = second.getByText('Add note or ignore');
    // Waits for either form of the row, because the check that follows looks at the page once and
    // doesn't wait.
    await second.getByText("Don't Ignore").or(more).waitFor();
    // A purchase with a note has these fields open from the start.
    if (await more.isVisible()) await more.click();
    await second.getByText("Don't Ignore").click();
    await text('Ignore from Everything').click();
    await press('Save');
    await second.waitFor({ state: 'detached' });
    // Only the second half is ignored. With an odd amount it is the smaller one: 999 cents are
    // split so that 499 are taken away.
    return spending(-Math.floor(amount / 2));
  });

  await step('a transaction is added', async () => {
    await press('More options');
    await press('Add transaction');
    await type('Name', 'Lemonade Stand');
    await type('Amount', '100.01');
    await press(/^Date/);
    // A week before the day on which the session starts, so it falls into last week and into
    // March. That is why all five sums grow by 10,001 cents.
    await press('Wednesday, March 5, 2025');
    await press(/^Category/);
    await phone.choose('radio', CATEGORY.label);
    await press('Add Transaction');
    await phone.control('Apply filter').waitFor();
    return spending(10_001);
  });

  await step('an account is hidden with its past', async () => {
    const { id } = figures.account(ACCOUNTS.otherCard)!;
    // What the account contributed so far, as a negative number, because exactly that must
    // disappear from the sums.
    const share = async (filter: string) =>
      -sumOf((await list(`${filter}, accountIds: ["${id}"]`)).map(({ amount }) => amount));
    const month = await share(`${thisMonth()}, metaCategory: spent`);
    const week = await share(`${lastWeek()}, metaCategory: spent`);
    const category = await share(`${thisMonth()}, transactionCategoryIds: ["${CATEGORY.id}"]`);
    // Makes sure that the account has something to lose last week. Otherwise the step would prove
    // nothing about that sum.
    assert.ok(week < 0);
    await follow(`/dashboard/account/${id}`);
    for (const label of ['Edit account', /^Remove /, 'Yes, hide past data']) await press(label);
    // Until these buttons are gone, the change may not be finished.
    await button(page, /^(Edit account|Yes, hide past data)$/)
      .first()
      .waitFor({ state: 'detached' });
    return { month, monthInBudget: month, week, category, categoryInBudget: category };
  });

  await step('a deposit to a goal moves two balances, and is no spending', async () => {
    await follow('/link/smartsavings');
    await press(new RegExp(`^${ACCOUNTS.goal}, `));
    await press('Deposit');
    await type(/^Amount/, '125.50');
    await press('Transfer');
    await text('Deposit processing').waitFor();
    // The money only moves from one account to another: 12,550 cents are added here and taken
    // there, and no spending sum is mentioned.
    return { goal: 12_550, checking: -12_550 };
  });

  await step('a subscription is cancelled', async () => {
    await follow('/link/cancelsubscription');
    await page.getByPlaceholder('Search all subscriptions').and(inFront).fill(GYM);
    for (const label of [`Tap to select ${GYM}`, 'Send the letter for me', /^Home club/]) {
      await press(label);
    }
    await page.getByPlaceholder('City/State').fill('Madison');
    await page.getByText(/Odana Road/).click();
    await press('Cancel subscription');
    await text('Cancellation letter is on the way').waitFor();
    await press('Done');
    await page.getByText('Cancellation letter is on the way').waitFor({ state: 'detached' });

    // Lets the cancellation progress on the service at once, so that the question about its result
    // can be answered in the same session.
    await app.service('POST', '/test/cancellation/advance', { user: SAMPLE.email, name: GYM });
    // Taken from the figures read before the cancellation, when the subscription was certainly
    // still listed among the charges.
    const { id } = figures.charges.find(({ name }) => name === GYM)!;
    await follow(`/link/subscription-cancellation-letter-user-response/${id}`);
    await press('Yes');
    await text(/^This will save you/).waitFor();
    // Reads anew instead of using the shared figures, which are replaced only after this function
    // has returned.
    assert.equal((await readFigures(phone, [GYM])).charges[0]!.next, null);
    return {};
  });

  await step('the month turns', async () => {
    // Set before the step reads its figures again, so that the new month is checked with these
    // charges.
    charges = ['Netflix', GYM];
    // The budget has left March selected while it ran: it has to move on.
    await follow('/dashboard/spending');
    // March must be on the screen before the clock moves on, or the change to April would not be
    // seen there.
    await text(/^Total spend\s+in March/).waitFor();
    await calendar.sleepUntil(page, NEXT_MONTH);
    return 'anew';
  });
});
