/*
 * Checks the arithmetic behind setting up a budget: income statistics, monthly charges, offered
 * amounts, the split between spending and savings, and typed amounts. Money is in integer cents.
 * The income and charge tests share one path: rows become records, `addNewRecordsToDict` stores
 * them by id, `toggle` flips the checked state of one, and the statistics or the summary are
 * computed from the result. The expected numbers therefore cover rounding and selection together.
 */
import { DateTime } from 'luxon';
import { getBillsOptions, getChosenOption, getIncomeOptions } from './amountOptions';
import * as statistics from './incomeStatistics';
import { pressKey } from './keyboardValue';
import { getOpeningSplit, getSpendingFeedback, getSplitAtPosition } from './spendingSavingSplit';
import {
  type ChargeRow,
  createBillSubscription,
  createUISubscriptionModel,
  createUtilitySubscription,
  summarizeCharges,
} from './workflowCharges';
import {
  addNewRecordsToDict,
  createRecentIncomeTransaction,
  toggleCheckedStateOfWorkflowRecordInDict as toggle,
} from './workflowRecords';

test('income statistics skip records that the user unchecked, even after they are loaded again', () => {
  const TODAY = DateTime.fromISO('2027-02-10');
  const rows = Object.entries({
    '2026-11-30': 1001,
    '2026-12-01': 700,
    '2026-12-31': 800,
    '2027-01-15': 9000,
  });
  // Income goes in as a negative amount, yet the statistics expect positive figures.
  const records = rows.map(([id, amount]) =>
    createRecentIncomeTransaction({
      id,
      amount: -amount,
      date: DateTime.fromISO(id),
      name: '',
      pending: false,
    }),
  );
  const all = addNewRecordsToDict({}, records);
  const figures = (income: typeof all, historyStart?: string) =>
    [
      statistics.findLowestMonthlyIncome,
      statistics.findMedianMonthlyIncome,
      statistics.findMonthlyAverageIncome,
    ].map((find) => find(income, historyStart ? DateTime.fromISO(historyStart) : null, TODAY));
  // The monthly sums are 1001, 700 + 800 = 1500 and 9000. Their median is 1500, and their average,
  // 11,501 / 3, is rounded down to 3833.
  expect(figures(all)).toEqual([1001, 1500, 3833]);
  // Adding the same records again must not check January again. The median then covers two months,
  // 2501 / 2 = 1250, but the average still divides by three: 2501 / 3 = 833.
  expect(figures(addNewRecordsToDict(toggle(all, '2027-01-15'), records))).toEqual([
    1001, 1250, 833,
  ]);
  expect(figures({})).toEqual([0, 0, 0]);
  expect(figures(all, '2026-11-01')).toEqual(figures(all));
  // History that begins on November 30 makes November incomplete, so only 1500 and 9000 count.
  expect(figures(all, '2026-11-30')).toEqual([1500, 5250, 5250]);
  // The bank’s history begins on January 2, so no month with income is complete. All months count
  // instead of none.
  expect(figures(all, '2027-01-02')).toEqual(figures(all));

  // Interest counts for the average. The lowest and the median income skip months that have only
  // interest.
  const interest = { ...records[0]!, id: 'interest', amount: 30, isInterest: true };
  const paidOnce = addNewRecordsToDict({}, [records[3]!, interest]);
  // The interest is dated in November. It raises the average to (9000 + 30) / 3 = 3010, while
  // November is left out of the lowest and the median.
  expect(figures(paidOnce)).toEqual([9000, 9000, 3010]);
});

test('charges are converted to monthly amounts, however often they are billed', () => {
  const row = (id: string, amount: number, frequency: number): ChargeRow => ({
    id,
    amount,
    frequency,
    custom_name: id,
    lastTransaction: null,
    service: null,
    nextCharge: { chargeAmount: amount, chargeAmountFluctuates: false },
  });
  // `frequency` is the number of charges per year: 999 × 26 / 12 = 2164.5 becomes 2165. A
  // frequency of 0 spreads the amount over a year, 1200 / 12 = 100.
  const bills = [
    // The charge’s own `amount`, 2500, takes precedence over its last payment, 2400.
    { ...row('rent', 2500, 12), lastTransaction: { amount: 2400 } },
    row('walker', 999, 26),
    row('once', 1200, 0),
    row('tv', 400, 12),
  ];
  const utilities = [row('power', 6100, 12), row('water', 9000, 12), row('gas', 3000, 4)];
  const extras = [row('box', 17_036, 4), row('music', 1000, 12)];
  const others = [row('gym', 3300, 12), row('loan', 7700, 12)];
  // Bills and utilities start checked, so `toggle` removes 'tv' and 'water'. Subscriptions start
  // unchecked, so `toggle` adds 'box' and 'gym'.
  const summary = summarizeCharges({
    bills: toggle(addNewRecordsToDict({}, bills.map(createBillSubscription)), 'tv'),
    utilities: toggle(addNewRecordsToDict({}, utilities.map(createUtilitySubscription)), 'water'),
    subscriptions: toggle(addNewRecordsToDict({}, extras.map(createUISubscriptionModel)), 'box'),
    otherSubscriptions: toggle(
      addNewRecordsToDict({}, others.map(createUISubscriptionModel)),
      'gym',
    ),
  });
  // The minimum counts rows that are billed 12 times a year, including unchecked bills and
  // utilities: 2500 + 400, 6100 + 9000 and 3300. The buffer adds 5 percent: 20,844 × 1.05 =
  // 21,886.2.
  expect(summary).toMatchObject({
    monthlyTotal: 2500 + 2165 + 100,
    totalMonthlyUtilitiesAmount: 6100 + 1000,
    totalMonthlySubscriptionAmount: 5679,
    totalMonthlyOtherAmount: 3300,
    summaryTotal: 20_844,
    summaryMinimumTotal: 2900 + 15_100 + 3300,
    summaryTotalWithBuffer: 21_886,
    selectedSubscriptionIds: ['rent', 'walker', 'once', 'power', 'gas', 'box', 'gym'],
    deselectedBillsAndUtilities: ['tv', 'water'],
  });
  expect(getBillsOptions(summary, 0).map(({ key }) => key)).toEqual([
    'buffer',
    'average',
    'custom',
  ]);
});

test('if the income option that the user chose is no longer offered, the recommended one is selected', () => {
  const options = (lowestMonthlyIncome: number) =>
    getIncomeOptions({ lowestMonthlyIncome, averageMonthlyIncome: 300_049 }, 0);
  // One cent decides whether the two incomes are offered separately or merged into 'equal', which
  // takes the average as its amount.
  expect(getChosenOption(options(299_949), null)).toMatchObject({ key: 'lowest', amount: 299_949 });
  expect(getChosenOption(options(299_950), 'lowest')).toMatchObject({
    key: 'equal',
    amount: 300_049,
  });
});

test.each([
  [0, 0],
  [3, 2900],
  [20, 21_000],
  [100, 100_000],
  [201, 201_000],
  [296, 296_000],
  [300, 299_900],
])(
  'the slider at %i px assigns %i cents to spending and the rest to savings',
  (position, spendingBudgetCents) => {
    // Spending is a whole number of dollars in these rows, so the odd 45 cents stay in savings
    // even at the far right.
    expect(getSplitAtPosition(299_945, { position, detent: 200, width: 300 })).toEqual({
      spendingBudgetCents,
      savingsTargetCents: 299_945 - spendingBudgetCents,
    });
  },
);

test('the savings that a budget suggests are rounded to $5, but never exceed the available money', () => {
  expect(getOpeningSplit(100_000, 12_345).savingsTargetCents).toBe(12_500);
  // Rounding 12,345 to $5 would give 12,500, more than is available, so all of the money is
  // suggested instead.
  expect(getOpeningSplit(12_345, 12_345)).toEqual({
    spendingBudgetCents: 0,
    savingsTargetCents: 12_345,
  });
  expect(
    getSplitAtPosition(8000, { position: 296, detent: 0, width: 300 }).savingsTargetCents,
  ).toBe(0);
  // The typical range reaches 1 percent to either side of 200,000, with both bounds included.
  const slugs = [197_999, 198_000, 202_000, 202_001].map(
    (cents) => getSpendingFeedback(200_000, cents).slug,
  );
  expect(slugs).toEqual(['spendingCut', 'typicalMonth', 'typicalMonth', 'spendingBuffer']);
  // No percentage can be derived from a base of 0, so the result is null.
  expect(getSpendingFeedback(0, 500).percentage).toBeNull();
});

test.each([
  ['0', '5', false, '5', false],
  ['', '0', false, '', true],
  ['', '0', true, '', false],
  ['', '.', true, '.', false],
  ['123456789', '1', false, '123456789', true],
  ['123456789', '.', false, '123456789.', false],
  ['1.25', '5', false, '1.25', true],
  ['1.', '.', false, '1.', true],
  ['', '<', false, '', true],
])(
  'the typed amount "%s" and the key "%s" (leading 0 allowed: %s) result in "%s"',
  (before, key, allowZero, value, shakes) => {
    // A rejected key leaves the amount as it was and shakes. The limits are nine digits before the
    // point, two after it, and one point. A leading 0 is not added even if allowed, but then
    // nothing shakes.
    expect(pressKey(before, key, allowZero)).toMatchObject({ value, shakes });
  },
);
