/*
 * Compares the Spending tab with the service's own figures for the same period. The bounds are
 * computed here from today's date and put into the queries, while the app chooses its period
 * through buttons, bars or links, so a match confirms the bounds as well as the sums. All tests
 * but the last share one page and inherit the period and settings that the previous one left. The
 * last signs in another user on a page of its own.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { SAMPLE, startApp } from './support/app.ts';
import { between, LAST_MONTH, monthStart } from './support/days.ts';
import { dragWithMouse } from './support/dragWithMouse.ts';
import { eventually } from './support/eventually.ts';
import { middleOf, moveFinger } from './support/finger.ts';
import { wholeDollars } from './support/money.ts';
import { askAs } from './support/service.ts';
import { followLink, signInQuietly } from './support/session.ts';
import { button } from './support/signIn.ts';
import { openSpending, seeRow, stepBack } from './support/spending.ts';

const app = await startApp({ after });
const ask = await askAs(app, SAMPLE.email);

const today = new Date();
/**
 * The remainder is the number of days since Monday: 0 on a Monday, 2 on a Wednesday, 6 on a
 * Sunday. The result may be zero or negative, which Date carries into the previous month: on
 * Wednesday the 2nd, this week's Monday is day 0, the last day of the month before.
 */
const monday = (away: number) =>
  new Date(
    today.getFullYear(),
    today.getMonth(),
    today.getDate() - ((today.getDay() + 6) % 7) + away * 7,
  );
/**
 * The distance in months to the start of the previous quarter. In May, getMonth() is 4, which
 * gives -1 - 3 = -4, so January; three months later, April, is the end. In January it is -3, so
 * October.
 */
const quarterAway = -(today.getMonth() % 3) - 3;

/**
 * The keys are also the names of the buttons that select a type of period. Each range ends where
 * the following period starts.
 */
const PERIODS_BEFORE = {
  Week: between(monday(-1), monday(0)),
  Month: LAST_MONTH,
  Quarter: between(monthStart(quarterAway), monthStart(quarterAway + 3)),
  Year: between(new Date(today.getFullYear() - 1, 0), new Date(today.getFullYear(), 0)),
};

const spentIn = async (period: string): Promise<number> =>
  (await ask(`transactionAmountSum(${period}, type: spent)`)).transactionAmountSum;

const page = await openSpending(app, { after });

const close = () =>
  page
    .getByRole('button', { name: /^Close/ })
    .last()
    .click();

test('the total on the Spending tab equals that on the Transactions tab, and can exclude bills', async () => {
  const period = between(monthStart(0), monthStart(1));
  const spent = await spentIn(period);
  await page.getByTestId('donut-total').getByText(wholeDollars(spent)).waitFor();

  await page.getByRole('tab', { name: 'Transactions' }).click();
  const total = await page
    .getByText(/ total spend$/)
    .first()
    .textContent();
  // This text shows cents, unlike the cards with whole dollars: 123450 becomes “$1,234.50 total
  // spend”.
  assert.equal(
    total,
    `$${(spent / 100).toLocaleString('en-US', { minimumFractionDigits: 2 })} total spend`,
  );

  await page.getByRole('tab', { name: 'Spending' }).click();
  await stepBack(page, 1);
  await page.getByRole('switch', { name: 'Include bills switch' }).click();
  const { rest } = await ask(
    `rest: transactionAmountSum(${LAST_MONTH}, type: spentExcludeBillsAndUtilities)`,
  );
  await page.getByTestId('donut-total').getByText(wholeDollars(rest)).waitFor();
  await page.getByText(/^Non-bill spend/).waitFor();
  // Switches the bills on again, because the later tests on this page compare totals that include
  // them.
  await page.getByRole('switch', { name: 'Include bills switch' }).click();
});

test('pressing a bar shows a spinner on that bar only, but pulling to refresh shows one on every bar', async () => {
  const bars = page.getByTestId('period-bars').getByRole('button');
  // Both conditions apply to the same element: a bar that is itself marked as busy.
  const spinning = bars.and(page.locator('[aria-busy=true]'));
  const heading = page.getByText(/^Total spend\s+in /);
  const before = await heading.textContent();
  // The delay of three seconds keeps the spinner visible long enough to be checked.
  const slowOnce = () =>
    app.service('POST', '/test/controls', {
      user: SAMPLE.email,
      operation: 'Spending',
      delayMs: 3000,
    });

  await slowOnce();
  // Counts from the end, where the current period stands. The previous test left the last month
  // selected, at -2, so -3 is a bar that is not selected yet.
  await bars.nth(-3).click();
  await spinning.waitFor();
  // The old heading must stay while the new period is loading; it changes only when the spinner
  // has gone.
  await eventually(async () => assert.equal(await heading.textContent(), before));
  await spinning.waitFor({ state: 'detached' });
  assert.notEqual(await heading.textContent(), before);

  await slowOnce();
  // Pulls the page down by 260 px with a finger, which triggers the refresh.
  await moveFinger(page, await middleOf(page.getByText('Income').first()), [0, 260]);
  await spinning.first().waitFor();
  await eventually(async () => assert.equal(await spinning.count(), await bars.count()));
});

test('dragging the spending bars with the mouse scrolls them without selecting one', async () => {
  const bars = page.getByTestId('period-bars').getByRole('button');
  // The last bar serves as the marker for the scroll position. boundingBox returns null for an
  // invisible element, and the test would then fail here.
  const placeOf = async () => (await bars.last().boundingBox())!.x;
  const heading = page.getByText(/^Total spend\s+in /);
  const [before, shown] = [await placeOf(), await heading.textContent()];
  // Drags a bar that is not selected. If the drag selected the bar, the heading would change and
  // the test would fail.
  await dragWithMouse(bars.nth(-4), 120);
  assert.equal(Math.round((await placeOf()) - before), 120);
  // Leaves time for a late selection, which an immediate check of the heading would miss.
  await page.waitForTimeout(300);
  assert.equal(await heading.textContent(), shown);
  // Scrolls back, so that the next tests find the bars where they were.
  await dragWithMouse(bars.nth(-4), -120);
});

/**
 * Each row holds the test id of a card, the last part of its link, and the query field behind it.
 * PERIOD is replaced before the query is sent. The null marks the list without a field of its own,
 * which is queried by category instead.
 */
const LISTS = [
  ['frequent_spend', 'frequentSpend', 'frequentNonSubscriptionTransactions(PERIOD, limit: 200)'],
  [
    'largest_purchases',
    'largestTransactions',
    'largestNonSubscriptionTransactions(PERIOD, limit: 10, excludeCategoryIconKeys: [bills_utilities])',
  ],
  ['noteworthy', 'noteworthy', 'feeTransactions(PERIOD)'],
  ['needs_categorization', 'needsCategorization', null],
] as const;

test('every list of purchases can be opened by its card on the Spending tab or by a link', async () => {
  await stepBack(page, 1);
  const month = monthStart(-1);
  for (const [card, link, field] of LISTS) {
    const { list } = await ask(
      field
        ? `list: ${field.replace('PERIOD', LAST_MONTH)} { amount }`
        : `list: transactionHistory(${LAST_MONTH}, interval: month, transactionCategoryIds: ["category_other"]) { amount }`,
    );
    const sum = list.reduce((total: number, { amount }: { amount: number }) => total + amount, 0);
    const header = page.getByText(`${wholeDollars(sum)} total spend`);

    await page.getByTestId(card).getByRole('button', { name: 'See more' }).click();
    await header.waitFor();
    await close();
    // The page opened by the link has the same header. Unless the first one is gone, the next wait
    // could find it and pass without the link having worked.
    await header.waitFor({ state: 'detached' });

    // The link counts months from 1, getMonth() from 0. Month and year come from the same date, so
    // in January the link correctly names December of the previous year.
    await followLink(
      page,
      `/dashboard/spending/${link}?month=${month.getMonth() + 1}&year=${month.getFullYear()}`,
    );
    await header.waitFor();
    await close();
    await header.waitFor({ state: 'detached' });
  }
});

test('a spending period that fails to load offers a retry', async () => {
  await page.getByTestId('spending-summary').waitFor();
  // The failure lasts until the DELETE below, so “Try again” may be pressed only after that. The
  // test leaves the page on the current year.
  const control = { user: SAMPLE.email, operation: 'Spending', times: 'always', status: 500 };
  await app.service('POST', '/test/controls', control);
  await button(page, 'Year').click();
  await button(page, 'Try again').waitFor();
  await app.service('DELETE', `/test?user=${SAMPLE.email}`);
  await button(page, 'Try again').click();
  await page.getByText(new RegExp(`^Total spend\\s+in ${today.getFullYear()}`)).waitFor();
});

test('for every type of period, the bar, the summary, the ring and the categories show the same spending', async () => {
  const breakdown = page.getByTestId('spending-breakdown');
  for (const [kind, period] of Object.entries(PERIODS_BEFORE)) {
    const spent = await spentIn(period);
    const { earned, categories } = await ask(`earned: amountEarned(${period})
      categories: spendingByCategories(${period}) { amount transactionCategory { label } }`);
    const sum = categories.reduce(
      (total: number, { amount }: { amount: number }) => total + amount,
      0,
    );
    // The categories must add up to the total exactly, to the cent. Without categories the sum is
    // 0.
    assert.equal(sum, spent, kind);

    await button(page, kind).click();
    await stepBack(page, 1);
    await seeRow(page.getByTestId('spending-summary'), 'Total Spend', wholeDollars(spent));
    await seeRow(page.getByTestId('spending-summary'), 'Income', wholeDollars(earned));
    await eventually(async () =>
      assert.equal(await page.getByTestId('donut-total').textContent(), wholeDollars(spent)),
    );
    // The last bar is the current period, so the second from the end is the one that stepBack
    // selected.
    const bar = page.getByTestId('period-bars').getByRole('button').nth(-2);
    await eventually(async () =>
      assert.equal(
        await bar.getAttribute('aria-description'),
        `Change the time period. Income ${wholeDollars(earned)}, total spend ${wholeDollars(spent)}`,
      ),
    );

    // For a week, the breakdown lists transactions instead of categories, so the loop below gets
    // an empty list.
    if (kind === 'Week') await breakdown.getByTestId('transaction_row').first().waitFor();
    for (const { amount, transactionCategory } of kind === 'Week' ? [] : categories.slice(0, 5)) {
      await seeRow(breakdown, transactionCategory.label, wholeDollars(amount));
    }
  }

  // The quarter's months are asked for one by one. With quarterAway at -4, the ranges run from -4
  // to -3, -3 to -2 and -2 to -1, without a gap or an overlap.
  const months = await Promise.all(
    [0, 1, 2].map((month) =>
      spentIn(between(monthStart(quarterAway + month), monthStart(quarterAway + month + 1))),
    ),
  );
  assert.equal(months[0]! + months[1]! + months[2]!, await spentIn(PERIODS_BEFORE.Quarter));
});

test('the Escape key closes the welcome page of the Spending tab', async () => {
  // Hides the shared page within this test.
  const page = await signInQuietly(app, 'limits@example.com');
  // The locator is evaluated anew at each use, so it follows the focus as it moves.
  const focused = page.locator(':focus');
  const tab = page.getByRole('tab', { name: 'Spending', exact: true });
  // Opens the tab by keyboard, so that the tab has the focus and can get it back when the dialog
  // closes.
  await tab.press('Enter');
  await page.getByRole('dialog').and(focused).waitFor();
  const settings = button(page, 'Settings Menu');
  assert.equal(await settings.count(), 0, 'a covered control can be reached');
  // The first press on Escape closes only the menu in front of the dialog. The second one closes
  // the dialog.
  const more = page.getByRole('tab', { name: 'More', exact: true });
  await more.press('Enter');
  await focused.getByRole('tab', { name: 'Net Worth', exact: true }).waitFor();
  await page.keyboard.press('Escape');
  await more.and(focused).waitFor();
  // Closing the menu gave the focus to the More tab. It has to be in the dialog again before the
  // second Escape.
  await page.getByRole('dialog').focus();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await tab.and(focused).waitFor();
  // The counterpart of the count of 0 above: the control can be reached again once the dialog is
  // gone.
  await settings.waitFor();

  const blurred = page.getByText('Are all of your accounts linked?');
  await blurred.waitFor();
  await button(page, 'Dismiss').first().click();
  await blurred.waitFor({ state: 'detached' });

  await stepBack(page, 1);
  await seeRow(page.getByTestId('spending-breakdown'), 'Credit Card Payment', '$890');
  // Kept as a locator because its disappearance later shows that the note was dismissed.
  const learnMore = button(page, 'learn more about credit card payments');
  await learnMore.click();
  await page.getByText('Why is this credit card payment included?').waitFor();
  await button(page, 'Got it, thanks').click();
  await button(page, /^dismiss button on credit card/).click();
  await learnMore.waitFor({ state: 'detached' });
});
