/*
 * Checks the figures and texts of a spending overview, from bar heights and pie slices to category
 * rows, tag shares and list headers. The hooks swap luxon's global clock for a fixed noon in
 * January 2027 before each test and put the real one back afterwards, so tag ages and headers
 * don't depend on the day of the run. Apart from that clock, the tests share no state.
 */
import { DateTime, Settings } from 'luxon';
import { createRelativeTimePeriod } from '~/utilities/timePeriods/createRelativeTimePeriod';
import { createStandardTimePeriod } from '~/utilities/timePeriods/createStandardTimePeriod';
import { getPieSlices } from './categoryShares';
import { consolidateHistoricalNavTransactions } from './consolidateHistoricalNavTransactions';
import { getCategoryRollups } from './getCategoryRollups';
import { getCountString } from './getCountString';
import { getNetIncomeDescription } from './getNetIncomeDescription';
import { getSectionHeaderLabel } from './getSectionHeaderLabel';
import { calculateOverflowCapThreshold, getBarHeight, getLabel } from './periodBars';
import { describeTagShare, getVisibleTags } from './tagRollups';

/**
 * A Wednesday, so last week runs from January 11 to 17. Being in January, it also puts the last
 * month and the last quarter in another year.
 */
const NOW = DateTime.fromISO('2027-01-20T12:00').toMillis();
beforeEach(() => {
  Settings.now = () => NOW;
});
afterEach(() => {
  Settings.now = () => Date.now();
});

// Earnings arrive as negative amounts and come out positive. Spending in Q1 '24 is 90 - 30 = 60,
// while the lone refund in Q2 '24 gives 0, not a negative bar.
test('a quarterly bar adds up the months of the quarter, with refunds subtracted from the spending', () => {
  const months = ['2024-02-01', '2024-03-01', '2024-04-01', '2025-02-01'];
  const history = (amounts: number[]) =>
    amounts.map((amount, index) => ({ date: months[index]!, amount }));
  const bars = consolidateHistoricalNavTransactions({
    earningsByInterval: history([-100, -200, -400, -800]),
    spendingByInterval: history([90, -30, -5, 10]),
    interval: 'quarter',
  });
  expect(
    bars.map(({ dateParts, earningAmount, spendingAmount }) => [
      getLabel({ dateParts, intervalType: 'quarter' }),
      earningAmount,
      spendingAmount,
    ]),
  ).toEqual([
    ["Q1 '24", 300, 60],
    ["Q2 '24", 400, 0],
    ["Q1 '25", 800, 10],
  ]);
});

// Income stretches the scale only up to 1.3 times the spending. For 2000 and 1000, the full 52 px
// stand for 1300: spending gets 1000 / 1300 * 52 = 40, and the income bar, being beyond the scale,
// gets 52 - 6 = 46. An income of 0 keeps the minimum of 0.5 px unless the scale itself is 0.
test.each([
  [900, 1000, 46.8, 52],
  [1200, 1000, 52, 43.3],
  [2000, 1000, 46, 40],
  [0, 1000, 0.5, 52],
  [0, 0, 0, 0],
])(
  'the bars for an income of %d and spending of %d are %d px and %d px high',
  (income, spend, incomeBar, spendBar) => {
    // Eighth from the end, so it must not affect the scale. If it did, the other bars would shrink
    // to about half a pixel.
    const outOfSight = { earningAmount: 99_999, spendingAmount: 99_999 };
    const latest = Array.from({ length: 7 }, () => ({
      earningAmount: income,
      spendingAmount: spend,
    }));
    const maxValue = calculateOverflowCapThreshold([outOfSight, ...latest]);
    expect(getBarHeight({ value: income, maxValue })).toBeCloseTo(incomeBar, 1);
    expect(getBarHeight({ value: spend, maxValue })).toBeCloseTo(spendBar, 1);
  },
);

// Halves round upward, as with `Math.round`: 12.5 becomes 13, but -12.5 becomes -12. Overspending
// by 1000 percent gets no text.
test.each([
  [1250, "That's 13% left for savings & debt."],
  [456, "That's 4.6% left for savings & debt."],
  [-250, 'You spent 2.5% more than you earned.'],
  [-1250, 'You spent 12% more than you earned.'],
  [0, 'Your spend & income are equal.'],
  [-99_900, 'You spent 999% more than you earned.'],
  [-100_000, null],
])('a net income of %d from an income of 10,000 is described as %j', (netIncome, text) => {
  const period = { netIncome, currentEarned: 10_000, isThisMonth: false };
  expect(getNetIncomeDescription(period)).toBe(text);
  expect(getNetIncomeDescription({ ...period, isThisMonth: true })).toBeNull();
  expect(getNetIncomeDescription({ ...period, currentEarned: 0 })).toBeNull();
});

test('in the spending chart, categories above 1 percent have a slice, and above 7 percent a badge', () => {
  // The positive amounts add up to 10,000, so 100 and 700 are exactly 1 and 7 percent, which is
  // not enough. Subtracting the refund would halve the total and give 100 a slice.
  const entries = [100, 101, 700, -5000, 701, 8398].map((amount) => ({ amount }));
  expect(getPieSlices(entries)).toEqual([
    { amount: 101, hasBadge: false },
    { amount: 700, hasBadge: false },
    { amount: 701, hasBadge: true },
    { amount: 8398, hasBadge: true },
  ]);
  expect(getPieSlices([{ amount: 0 }, { amount: -1 }])).toEqual([]);
});

test('categories are sorted by spending, and refunded categories come after those without spending', () => {
  const category = (id: string, includeInSpending = true) => ({
    id,
    iconKey: id,
    includeInSpending,
    categoryType: includeInSpending ? 'expense' : 'ignored',
  });
  const entry = (id: string, amount: number, percentSpend: number, withoutBills: number) => ({
    transactionCategory: category(id),
    amount,
    percentSpend,
    percentSpendExcludingBills: withoutBills,
  });
  // `tiny` has spending but 0 percent, hence `< 1`. `pets` appears without an entry, and
  // `transfer` stays out because it is not included in spending.
  const rows = (includeBills: boolean) =>
    getCategoryRollups({
      entries: [
        entry('returns', -50, -5, -9),
        entry('tiny', 3, 0, 0),
        entry('food', 400, 40, 99),
        entry('bills_utilities', 600, 60, 0),
      ],
      categories: [category('food'), category('pets'), category('transfer', false)],
      includeBills,
      showAll: true,
    }).map(({ transactionCategory, percentSpend }) => `${transactionCategory.id} ${percentSpend}`);
  expect(rows(true)).toEqual(['bills_utilities 60', 'food 40', 'tiny < 1', 'pets 0', 'returns 0']);
  expect(rows(false)).toEqual(['food 99', 'tiny < 1', 'pets 0', 'returns 0']);
});

test('tags keep their order, and an unused tag only appears while it is new', () => {
  const made = (days: number) => DateTime.now().minus({ days }).toISO();
  // A tag is new for 14 days, so 13 and 15 lie on either side. The unreadable time becomes NaN,
  // which fails the comparison, so that tag is not new.
  const tags = [
    { amount: 40, percentSpend: 0, tagCreatedAt: made(99) },
    { amount: 0, percentSpend: 0, tagCreatedAt: made(15) },
    { amount: 0, percentSpend: 0, tagCreatedAt: 'not a time' },
    { amount: 0, percentSpend: 0, tagCreatedAt: made(13) },
    { amount: 900, percentSpend: 9, tagCreatedAt: null },
  ];
  const shown = (showJustCreatedTags: boolean) =>
    getVisibleTags(tags, { removeZeroAmountTransaction: true, showJustCreatedTags }).map(
      describeTagShare,
    );
  expect(shown(true)).toEqual(['<1% of spend', '0% of spend', '9% of spend']);
  expect(shown(false)).toEqual(['<1% of spend', '9% of spend']);
});

test('a number of purchases above 999 is shortened and rounded down, for example to 1.9k', () => {
  expect([999, 1000, 1999, 12_345].map(getCountString)).toEqual(['999x', '1.0k', '1.9k', '12.3k']);
});

test.each([
  ['thisMonth', 'January'],
  ['lastMonth', 'December 2026'],
  ['lastQuarter', 'October 2026 - December 2026'],
  ['thisYear', 'This year'],
  ['lastYear', '2026'],
  ['lastWeek', 'Jan 11 - Jan 17'],
  ['past3Months', 'Nov 01 - Jan 31'],
] as const)('the header of the spending list for the period “%s” is "%s"', (name, label) => {
  expect(getSectionHeaderLabel({ timePeriod: createRelativeTimePeriod(name) })).toBe(label);
});

test('the header of the spending list for a quarter of this year does not name the year', () => {
  const timePeriod = createStandardTimePeriod({ type: 'quarter', dateParts: DateTime.now() });
  expect(getSectionHeaderLabel({ timePeriod })).toBe('January - March');
});
