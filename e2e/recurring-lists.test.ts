/*
 * Checks that the lists, totals, calendar and detail pages of recurring charges agree with each
 * other and with the service. The tests share the app and page in `phone`, which starts with the
 * newer layout; only the sort test for the older layout opens its own. Amounts are read from the
 * screen, turned into cents, and compared with other screens or with the answer to a query. Some
 * tests change preferences or delete charges in the shared app, so those that follow see the
 * result.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { DateTime } from 'luxon';
import { eventually } from './support/eventually.ts';
import { amountOf, amountsIn, dollars, wholeDollars } from './support/money.ts';
import { openRecurring } from './support/recurring.ts';

/**
 * Each entry pairs a sort option with a heading that must appear in the newer and in the older
 * layout. Headings for due dates depend on the current day, so their pattern accepts any month and
 * day, such as `March 4`.
 */
const SORTS: [option: string, newer: string | RegExp, older: RegExp][] = [
  ['Account', 'Harborview | Everyday Checking', /^\d+ Harborview \| Everyday Checking Charges$/],
  ['Amount', 'Highest to lowest amount', /^\d+ Recurring Charges$/],
  ['Frequency', 'Unknown frequency', /^1 Unknown Frequency Charge$/],
  ['Due Date', /^[A-Z][a-z]+ \d+$/, /^[A-Z][a-z]+ \d+$/],
  ['Alphabetical', 'Recurring charges', /^\d+ Recurring Charges$/],
  ['Type', 'Credit Card Payments', /^3 Credit Card Payments$/],
];

const phone = await openRecurring(
  { after },
  { link: '/dashboard/recurring?tab=list', variants: { 'subscription-management-v2': 'on' } },
);
const { app, page, inFront, text, press, row, choose, follow, openAll, ask, fail, turnTo } = phone;

for (const layout of ['newer', 'older'] as const) {
  test(`in the ${layout} layout, recurring charges can be sorted in six ways`, async (t) => {
    // Hides the outer constants of the same names, so the steps below work on the app that belongs
    // to the layout. The older layout passes `t`, whose `after` hooks run at the end of this test
    // instead of at the end of the file.
    const { page, text, press, openAll, follow } =
      layout === 'newer'
        ? phone
        : await openRecurring(t, { variants: { 'subscription-management-v2': 'off' } });
    // Takes the names from the labels of the menu buttons, in page order: `More options for
    // Netflix` gives `Netflix`. `evaluateAll` does not wait, so the list must be complete before
    // the call.
    const names = () =>
      page
        .getByRole('button', { name: /^More options for / })
        .evaluateAll((all) => all.map((one) => one.ariaLabel!.replace('More options for ', '')));

    await openAll();
    await text(layout === 'newer' ? 'Recurring Monthly Spend' : / per year$/).waitFor();
    for (const [option, newer, older] of SORTS) {
      await press(/^Sort by: /);
      await text(option).click();
      // The `i` flag lets `Due Date` also match a label written as `Due date`.
      await text(new RegExp(`^Sort by: ${option}$`, 'i')).waitFor();
      await text(layout === 'newer' ? newer : older).waitFor();
      const shown = await names();
      // Hulu is an inactive charge, so it must not appear under any sort order.
      assert.ok(shown.includes('Netflix') && !shown.includes('Hulu'));
      if (option === 'Alphabetical') {
        // `toSorted` compares character codes, where capitals come before small letters, so
        // `iCloud+` would belong after `Netflix`. Lower case on both sides makes the comparison
        // ignore this.
        const lower = shown.map((name) => name.toLowerCase());
        assert.deepEqual(lower, lower.toSorted());
      }
      // Checks one pair only: with the highest amount first, the mortgage has to come before Calm.
      if (option === 'Amount')
        assert.ok(shown.indexOf('Harborview Mortgage') < shown.indexOf('Calm'));
    }

    // Leaves the list and opens it again with a link that sets the sort order. The list must not
    // keep its previous order.
    await follow('/dashboard/recurring/sevenDayView');
    await text('Coming up').waitFor();
    await follow('/dashboard/recurring?tab=list&sort=frequency');
    await text('Sort by: Frequency').waitFor();
  });
}

test('the monthly recurring spend is the sum of all subscriptions and bills', async () => {
  const beside = (label: string | RegExp) => amountOf(text(label).locator('..'));
  await openAll();
  const [subscriptions, bills] = [
    await beside(/^\d+ Subscriptions$/),
    await beside(/^\d+ Bills \+ Utilities$/),
  ];
  assert.ok(subscriptions > 0 && bills > 0);
  assert.equal(await beside('Recurring Monthly Spend'), subscriptions + bills);

  await text('Recurring Monthly Spend').click();
  // Picks the month before last, which is over, whatever the current day. In May this gives `Mar`
  // for the button and `March` for the heading.
  const month = DateTime.local().setLocale('en-US').startOf('month').minus({ months: 2 });
  await press(new RegExp(`^${month.toFormat('MMM')}\\b`));
  await text(new RegExp(`^Charged in ${month.toFormat('MMMM')}`)).waitFor();
  let sum = 0;
  for (const label of ['Subscriptions', 'Bills + Utilities']) {
    const section = page.getByTestId(`expenses_${label}`);
    // The first amount in a section is its total, and the others are its rows. The check on their
    // number keeps a nearly empty section from passing, and `reduce` without a start value would
    // throw on an empty one.
    const [total, ...rows] = amountsIn(await section.innerText());
    assert.ok(rows.length > 5);
    assert.equal(
      rows.reduce((a, b) => a + b),
      total,
    );
    sum += total!;
  }
  assert.equal(await amountOf(page.getByTestId('expenses_total')), sum);

  await press('Something missing?');
  await press('Recurring Tab');
  await text('Coming up').waitFor();
});

test('after its setup, a credit card payment shows the minimum due in the list, calendar and details', async () => {
  const name = 'Harborview Rewards Card Payment';
  await follow('/dashboard/recurring');
  // Waits for the page first, because the dashboard has a `Get started` button, too.
  await page.getByRole('tab', { name: 'Upcoming' }).waitFor();

  // Three operations are refused once during the setup. Each error must leave the setup open, so
  // that it can go on after `OK`.
  await fail('EnrollInLiabilityEntitlement');
  await press('Get started');
  await press('OK');
  await fail('UpdateIndividualNotificationPreference');
  await press('Continue');
  await press('OK');
  await press('Continue');
  await text('I pay the minimum amount due').click();
  await fail('SetCreditCardPaymentPreference');
  await press('Continue');
  await press('OK');
  await press('Continue');
  await text('Show minimum amount on due date').waitFor();
  await press('Done');
  await text('Coming up').waitFor();
  assert.equal(await page.getByText('New feature').count(), 0);

  await openAll();
  // `listed` is the reference for the rest of the test: the details, the service and the calendar
  // all have to give the same number of cents.
  const listed = await amountOf(row(name));
  await row(name).click();
  assert.equal(await amountOf(text('Min Due').locator('..')), listed);

  const { subscriptions } = await ask(
    `subscriptions(query: "${name}") { edges { node { expected_next_bill_date minimumDue { amount } } } }`,
  );
  const [{ node }] = subscriptions.edges;
  assert.equal(listed, node.minimumDue.amount);
  // Fixes the locale, because the month's name becomes part of an English pattern below.
  const due = DateTime.fromISO(node.expected_next_bill_date).setLocale('en-US');
  await follow('/dashboard/recurring/calendar');
  await turnTo(due, 'Next Month');
  await press(new RegExp(`${due.toFormat('MMMM d')}, .*${name}`));
  // Waits for the opened day. Its heading differs if a payday falls on the due date, so either
  // text will do.
  await text(/^(You have|It's your payday)/).waitFor();
  assert.equal(await amountOf(row(name)), listed);

  await openAll();
  await choose(name, 'Edit details');
  await press(/^Amount shown on due date/);
  await text('Full balance').click();
  await fail('SetSubscriptionLiabilityPreference');
  await press('Save');
  await text(`Could not save ${name}`).waitFor();
  await press('OK');
  await press('Save');
  const owed = await ask(
    `subscriptions(query: "${name}") { edges { node { liabilityAccount { displayedBalance } } } }`,
  );
  const { displayedBalance } = owed.subscriptions.edges[0].node.liabilityAccount;
  // The row shows whole dollars, so the exact balance is rounded first: 123,456 cents become 1,235
  // dollars, or 123,500 cents. Within this test, the constant hides the imported function of the
  // same name.
  const wholeDollars = Math.round(displayedBalance / 100) * 100;
  // The row may still show the minimum due right after saving, so the comparison is repeated until
  // the new amount arrives.
  await eventually(async () => assert.equal(await amountOf(row(name)), wholeDollars));
});

test('the amount that is safe to spend is the cash minus the bills before payday', async () => {
  // Deletes the paychecks. Without a payday, all upcoming bills count, including the credit card
  // payment that the test needs.
  const { subscriptions } = await ask(
    'subscriptions(filterPayrollMode: only) { edges { node { id } } }',
  );
  for (const { node } of subscriptions.edges) {
    // The link takes only the part of the id after the underscore: `x_42` would give `42`.
    await follow(`/dashboard/subscription/${node.id.split('_')[1]}`);
    for (const label of ['Options', 'Remove from list', 'Delete this subscription'])
      await press(label);
    // Waits until the page and the question that follows a deletion are both gone, so the next
    // link is not followed while one of them is still open.
    await text('Options').waitFor({ state: 'hidden' });
    await text('Tell us more...').waitFor({ state: 'hidden' });
  }
  await follow('/dashboard/recurring');
  await page.getByLabel('Payday view').click();
  await press('Awesome, thanks!');

  // Asks only after the paychecks are deleted, because that changes which charges fall before
  // payday.
  const { accounts, upcoming } = await ask(`
    accounts(customType: [checking], enabled: true) { edges { node { displayedBalance } } }
    upcoming: upcomingSubscriptionCharges(isPaydayView: true) {
      itemsBeforePaycheck { chargeAmount subscription { id minimumDue { amount } } } }`);
  type Item = {
    chargeAmount: number;
    subscription: { id: string; minimumDue: { amount: number } | null };
  };
  const items: Item[] = upcoming.itemsBeforePaycheck;
  const cash = accounts.edges.reduce(
    (sum: number, { node }: { node: { displayedBalance: number } }) => sum + node.displayedBalance,
    0,
  );
  // Checks one total in two places. With 500,000 cents in cash and 120,000 in bills, 3,800 dollars
  // must be safe to spend and the button must show 1,200. `exact` keeps a longer text that
  // contains the amount from matching.
  const shows = async (bills: number) => {
    await page
      .getByTestId('safe_to_spend')
      .getByText(wholeDollars(cash - bills), { exact: true })
      .waitFor();
    await page
      .getByRole('button', { name: /^Bills Before Payday/ })
      .getByText(wholeDollars(bills))
      .waitFor();
  };
  const inFull = items.reduce((sum, item) => sum + item.chargeAmount, 0);
  await shows(inFull);
  await text(new RegExp(`^You have ${items.length} recurring charges from checking`)).waitFor();

  await press(/^Bills Before Payday/);
  const minimum = page
    .getByRole('switch', { name: /^Use minimum due/ })
    .locator(inFront)
    .first();
  await fail('SetUseMinimumDue');
  await minimum.click();
  await press('OK');
  // The refused switch must have no effect, so both places still count the full amounts.
  await shows(inFull);

  await minimum.click();
  // Only the first switch was turned, so only the first charge with a minimum due is counted
  // differently. For charges of 1,000 and 2,000 cents and a card of 5,000 with a minimum of 500,
  // the sum falls from 8,000 to 3,500.
  const card = items.find(({ subscription }) => subscription.minimumDue)!.subscription;
  await shows(
    items.reduce(
      (sum, item) =>
        sum + (item.subscription.id === card.id ? card.minimumDue!.amount : item.chargeAmount),
      0,
    ),
  );
});

test('the page of a recurring charge shows its header while the rest is still loading', async () => {
  await openAll();
  await row('Netflix').waitFor();
  // Delays every request for a charge, not only the next one. The page of another charge may still
  // be open and send a request first.
  const isSlow = { operation: 'SubscriptionScreen', delayMs: 20_000, times: 'always' };
  await app.service('POST', '/test/controls', isSlow);
  await row('Netflix').click();
  await text('Monthly subscription').waitFor();
  // `count` answers at once, while the delayed response is still outstanding. A wait here would
  // defeat the purpose.
  assert.equal(await text('Options').count(), 0);
  // Ends the delay, which would otherwise slow down the pages opened below as well.
  await app.service('DELETE', '/test');

  await openAll();
  await row('iCloud+').click();
  // Every charge's page has the sentence `You've spent`. Waiting for the price as well makes sure
  // that the amount is not read from the page shown before.
  const spentWith = async (price: string) => {
    await text(/^You've spent /).waitFor();
    await text(price).waitFor();
    return amountOf(text(/^You've spent /));
  };
  const first = await spentWith('$2.99');
  await press('Next charge');
  await page.getByRole('heading', { name: 'iCloud+ (Daniel)' }).first().waitFor();
  const second = await spentWith('$0.99');
  await press('Next charge');
  await text('All 2 charges').waitFor();
  // The last page covers both charges, so its total must be the sum of the two amounts. The
  // backslash escapes the dollar sign at the start of the formatted amount, which would otherwise
  // mean the end of the text in the pattern.
  await text(new RegExp(`^You've spent \\${dollars(first + second)} over`)).waitFor();
});
