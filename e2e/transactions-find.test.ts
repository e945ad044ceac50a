/*
 * Drives the transactions tab of one running app: searching, filtering, sorting, refreshing, and
 * covering it with another page. The tests share a single page opened at load time and run in
 * order, so a search, filter or server control left behind would change what the next test sees.
 * Most checks go through `expectRows`, which polls the rendered rows until each satisfies a
 * predicate and then returns them from top to bottom. The filter tests are generated from a table
 * that pairs the steps for setting a filter with the predicate its rows must meet.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { SAMPLE, startApp } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { middleOf, moveFinger } from './support/finger.ts';
import { openTransactionsTab } from './support/openTransactionsTab.ts';
import { followLink } from './support/session.ts';
import { button } from './support/signIn.ts';

const app = await startApp({ after });

const page = await openTransactionsTab(app);

const rows = page.getByTestId('transaction_row');
const search = page.getByPlaceholder('Search my transactions');
await rows.first().waitFor();

interface Listed {
  text: string;
  /** In dollars. Income is negative. */
  amount: number;
  category: string | null;
}

/** Waits until all rows are as expected, then returns them. */
async function expectRows(isExpected: (row: Listed) => boolean): Promise<Listed[]> {
  // Polls every 100 ms for up to ten seconds, because the old rows can stay on screen while new
  // ones load. Callers therefore need no wait of their own after changing a search or a filter.
  const deadline = Date.now() + 10_000;
  for (;;) {
    const listed = await rows.evaluateAll((elements) =>
      elements.map((element) => {
        const text = element.textContent;
        // A row with `+$1,234.50` gives the sign `+` and the digits `1,234.50`, so its amount
        // becomes -1234.5, while `$12.00` becomes 12. A row without a dollar amount gets 0,
        // because `Number('')` is 0.
        const [, sign, digits = ''] = /(\+?)\$([\d,]+\.\d\d)/.exec(text) ?? [];
        // The search starts at the row's parent, so it also finds an icon that sits beside the
        // row. Only the part of its description before the first comma is kept, and the category
        // is null if there is no icon.
        const icon = element.parentElement?.querySelector('[data-testid=transaction_category]');
        return {
          text,
          amount: Number(digits.replaceAll(',', '')) * (sign ? -1 : 1),
          category: icon?.getAttribute('aria-description')?.split(',')[0] ?? null,
          top: element.getBoundingClientRect().top,
        };
      }),
    );
    // The order of elements in the document need not be their order on screen. The sort test
    // compares neighbouring amounts, so it depends on this ordering by position.
    listed.sort((a, b) => a.top - b.top);
    const wrong = listed.find((row) => !isExpected(row));
    // `find` returns undefined for an empty list too. Without the length check, a list that is
    // still loading would satisfy any predicate.
    if (listed.length && !wrong) return listed;
    assert.ok(Date.now() < deadline, `The list shows ${JSON.stringify(wrong)}`);
    await page.waitForTimeout(100);
  }
}

test('the list of transactions keeps its rows and its scroll position while another page covers it', async () => {
  // Wheel events go to whatever lies under the pointer, so the pointer has to be over the list
  // before scrolling.
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 1500);
  await page.waitForTimeout(500);
  // The count reveals rows that were dropped or added, and the vertical position of the thirteenth
  // row reveals a change in scrolling.
  const look = async () => [await rows.count(), (await rows.nth(12).boundingBox())?.y];
  const before = await look();
  await followLink(page, '/dashboard/accounts');
  await button(page, 'Back button').waitFor();
  await page.waitForTimeout(300);
  // Counts while the other page is still in front. After going back, a list that had been emptied
  // and rebuilt could show the same number again.
  assert.equal(await rows.count(), before[0]);
  await button(page, 'Back button').click();
  assert.deepEqual(await look(), before);
  // Scrolls back by the same distance, because the later pull to refresh starts from the first
  // row.
  await page.mouse.wheel(0, -1500);
});

test('a search in the list of transactions shows only matching transactions', async () => {
  await search.fill('amazon');
  await expectRows(({ text }) => text.startsWith('Amazon'));
  await search.fill('zzz');
  await page.getByText('matching your search of "zzz".').waitFor();

  const control = { user: SAMPLE.email, operation: 'TransactionsListPage', times: 'always' };
  // The control stays active for every request of this operation until the DELETE below, so the
  // failure can't disappear through a repeated request.
  await app.service('POST', '/test/controls', { ...control, status: 500 });
  await search.fill('costco');
  await page.getByText('Your transactions didn’t load').waitFor();
  // The typed text has to survive the failure, because `Try again` must list Costco without the
  // user typing it again.
  await eventually(async () => assert.equal(await search.inputValue(), 'costco'));
  await app.service('DELETE', `/test?user=${SAMPLE.email}`);
  await button(page, 'Try again').click();
  await expectRows(({ text }) => text.startsWith('Costco'));

  await button(page, 'Clear filter').click();
  // With this predicate the call only waits until at least one row is shown.
  await expectRows(() => true);
});

test('while a search is loading, the total still matches the visible list', async () => {
  const total = page.getByText(/ total spend$/).first();
  const before = await total.textContent();
  const control = { user: SAMPLE.email, operation: 'TransactionsListPage', times: 'always' };
  await app.service('POST', '/test/controls', { ...control, delayMs: 1500 });
  await search.fill('target');
  // One second is less than the delay of 1.5 seconds, so the answer is still on its way when the
  // total is read. Reading it at once could pass before the search had even started.
  await page.waitForTimeout(1000);
  await eventually(async () => assert.equal(await total.textContent(), before));
  await expectRows(({ text }) => text.startsWith('Target'));
  // Runs after the Target rows have appeared, since only then may the total differ from the old
  // one.
  assert.notEqual(await total.textContent(), before);
  await app.service('DELETE', `/test?user=${SAMPLE.email}`);
  await button(page, 'Clear filter').click();
  await expectRows(() => true);
});

test('a failed refresh of the transactions is reported, and the list stays visible', async () => {
  const control = { user: SAMPLE.email, operation: 'TransactionsListPage', times: 'always' };
  await app.service('POST', '/test/controls', { ...control, status: 500 });
  // Dragging the first row down by 220 pixels, with the list at its top, is the pull that starts a
  // refresh.
  await moveFinger(page, await middleOf(rows.first()), [0, 220]);
  await page.getByText('We couldn’t refresh your transactions.').waitFor();
  await expectRows(() => true);
  await app.service('DELETE', `/test?user=${SAMPLE.email}`);
});

const lastMonth = new Date();
// Day 0 is the last day of the previous month. On March 31 this gives the end of February, whereas
// subtracting one from the month would ask for February 31 and roll over into March.
lastMonth.setDate(0);
const lastMonthName = lastMonth.toLocaleString('en-US', { month: 'long' });

const choose = (name: string) => page.getByRole('checkbox', { name, exact: true }).click();
const pick = (name: string) => page.getByRole('radio', { name, exact: true }).click();

/**
 * Expects exactly one applied filter, as the name of the last button shows. It returns only after
 * that button is gone, so the next test doesn't open the sheet with the old filter still set.
 */
async function clearFilters(): Promise<void> {
  await button(page, 'Apply filter').click();
  await button(page, 'Clear Filters').click();
  await button(page, 'Yes, Clear Filters').click();
  await button(page, 'Apply').click();
  await button(page, '1 Filter Applied').waitFor({ state: 'detached' });
}

// `done` names the button that closes a filter's own sheet. Where several entries can be chosen,
// the button carries their number, and the other filters fall back to `Done`.
for (const { filter, set, done = 'Done', isExpected } of [
  {
    filter: 'Financial Accounts',
    set: () => choose('Rainy Day Savings'),
    done: 'Choose 1 Account',
    isExpected: ({ text }: Listed) => /^(Interest Payment|(From|To) Everyday Checking)/.test(text),
  },
  {
    filter: 'Categories',
    set: () => choose('Groceries'),
    done: 'Choose 1 Category',
    isExpected: ({ category }: Listed) => category === 'groceries',
  },
  {
    filter: 'Tags',
    set: () => choose('Vacation'),
    done: 'Choose 1 Tag',
    isExpected: ({ text }: Listed) => text.includes('Vacation'),
  },
  {
    filter: 'Dates',
    set: () => pick('Last month'),
    isExpected: ({ text }: Listed) => text.includes(lastMonthName),
  },
  {
    filter: 'Transaction Type',
    set: () => pick('Credit (Money In)'),
    // Money coming in has a plus sign in the list, which `expectRows` turns into a negative
    // amount.
    isExpected: ({ amount }: Listed) => amount < 0,
  },
  {
    filter: 'Amount',
    set: async () => {
      await pick('Between');
      await page.getByLabel('Minimum').fill('100');
      await page.getByLabel('Maximum').fill('200');
    },
    // The sign is ignored, so an income of 150 passes like an expense of 150. The bounds
    // themselves don't pass.
    isExpected: ({ amount }: Listed) => Math.abs(amount) > 100 && Math.abs(amount) < 200,
  },
]) {
  test(`the list of transactions can be filtered by ${filter.toLowerCase()}`, async () => {
    await button(page, 'Apply filter').click();
    await button(page, `${filter}: All`).click();
    await set();
    await button(page, done).click();
    await button(page, 'Apply').click();
    await button(page, '1 Filter Applied').waitFor();
    await expectRows(isExpected);
    await clearFilters();
  });
}

test('the list of transactions can be filtered to show only tax-deductible ones', async () => {
  await button(page, 'Apply filter').click();
  await choose('Tax Deductible');
  await button(page, 'Apply').click();
  await expectRows(({ text }) => text.includes('Tax Deductible'));
  await clearFilters();
});

test('a new sort order applies to the transactions only after the user presses Apply', async () => {
  await button(page, 'Apply filter').click();
  await page.getByRole('tab', { name: 'Sort' }).click();
  await pick('Amount (High to Low)');
  await button(page, 'Apply').click();
  // Waiting until every amount exceeds 500 keeps the comparison below from reading rows that are
  // still in the previous order.
  const amounts = (await expectRows(({ amount }) => amount > 500)).map(({ amount }) => amount);
  assert.deepEqual(
    amounts,
    amounts.toSorted((a, b) => b - a),
  );

  await button(page, 'Apply filter').click();
  await page.getByRole('tab', { name: 'Sort' }).click();
  await pick('Date (New to Old)');
  // Leaves the sheet with `Close` after picking another order. The rows must still be the large
  // amounts from the order applied before.
  await button(page, 'Close').click();
  await expectRows(({ amount }) => amount > 500);
});

test('a user who starts the app from a link to the transactions can still reach the dashboard', async () => {
  // Loading the address directly means that the user never passed through the dashboard, so the
  // tab can't rely on an earlier visit to it.
  await page.goto(`${app.url}/dashboard/transactions`);
  await expectRows(() => true);
  await page.getByRole('tab', { name: 'Dashboard' }).click();
  await page.getByRole('tab', { name: 'Dashboard', selected: true }).waitFor();
});
