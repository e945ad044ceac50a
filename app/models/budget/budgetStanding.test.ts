/*
 * Checks how a budget’s standing is worded, colored and tracked, for the current month and for
 * past ones. Many results depend on today’s date, so `setToday` replaces Luxon’s clock, and
 * `afterEach` restores it. Tests that don’t call `setToday` run on the real clock. The tables
 * place their rows on both sides of a threshold, so moving a bound by even one percent or one cent
 * tends to break a row.
 */
import { DateTime, Settings } from 'luxon';
import {
  getStandardLastMonthPeriod,
  getStandardThisMonthPeriod,
} from '~/utilities/timePeriods/getStandardMonthPeriods';
import { formatForSummaryChartScale } from './budgetAmounts';
import { getSavingsOutcome, getSpendingOutcome } from './budgetOutcomes';
import { getDefaultTimePeriod, isInThisMonth } from './budgetPeriods';
import * as tile from './budgetTile';
import {
  getBudgetAndAmountSpent,
  getBudgetContentText,
  getBudgetSpentComparison,
  getLeftForSpend,
  isPastRange,
} from './categoryBudgetStanding';
import { getSummaryChartData } from './getSummaryChartData';
import { getPastMonthSavingsTileTitleText } from './pastMonthSavings';
import { createProgressRing, createProgressRings, getSpendingProgress } from './progressRings';
import { getSavingsTileChartProps } from './savingsChart';
import * as projection from './savingsProjection';

const realNow = Settings.now;
/**
 * The string has no offset, so it is parsed as local time. Noon keeps the date clear of midnight.
 * Luxon reads `Settings.now` on each `DateTime.now()`, so the date must be set before the code
 * under test runs.
 */
const setToday = (day: string) => {
  Settings.now = () => new Date(`${day}T12:00:00`).getTime();
};
// `Settings` is global, so without this reset a fixed date would leak into the tests that follow.
afterEach(() => {
  Settings.now = realNow;
});

test.each([
  ['2027-04-21', 9, '$11/day for 9d'],
  ['2027-04-30', 1, '$100 for today'],
  ['2028-02-28', 1, '$100/day for 1d'],
  ['2027-03-13', 18, '$6/day for 18d'],
])(
  'on %s, the savings projection covers %i more days, and the chip says "%s"',
  (day, days, chip) => {
    setToday(day);
    // On April 30 no further day remains, but the projection still counts 1, while the chip
    // switches to “for today”. On April 21 the chip divides 10,000 cents by 9 days: 1111 cents,
    // shown as $11.
    expect(projection.getSavingsDaysRemaining()).toBe(days);
    expect(tile.getCurrentMonthChipLabel({ amountRemaining: 10_000 })).toBe(chip);
  },
);

test.each([
  [1045, 1000, 0, 'Super Saver', 'You’re ahead', 'Stay on this'],
  [1044, 1000, 0, 'On Track', 'Keep doing', 'Nice work'],
  [985, 1000, 0, 'On Track', 'Keep doing', 'Nice work'],
  [0, 1000, 0, 'At Risk', 'Try to slow', 'You can still'],
  [-1, 1000, 0, 'At Risk', 'Spend Carefully', "You're trending"],
  [0, 0, 0, 'On Track', 'Keep doing', 'Nice work'],
  [-1, 0, 11, 'At Risk', 'Spend Carefully', "You've reached"],
  [-1, 0, 10, 'At Risk', 'Try to slow', 'You can still'],
  [-50, -50, 0, 'On Track', 'Keep doing', "You're trending"],
])(
  'projected savings of %i with a target of %i, after spending %i, get the chip "%s"',
  (projectedSavings, savingsTarget, spent, chip, title, body) => {
    // `amountBudgeted` stays at 10, so a row that spends 11 has exceeded the budget and one that
    // spends 10 has just used it up. Chip, title and body are checked separately because they
    // don’t change at the same points.
    const figures = {
      projectedSavings,
      savingsTarget,
      amountBudgeted: 10,
      amountSpentThisMonth: spent,
      leftForSpendDailyAmount: '$1',
    };
    expect(projection.getProjectedSavingsTileChipLabel(figures)).toBe(chip);
    expect(projection.getProjectedSavingsTileTitleText(figures)).toContain(title);
    expect(projection.getProjectedSavingsTileBodyText(figures)).toContain(body);
  },
);

test('projected savings assume that spending continues at the pace of the last 30 days', () => {
  // The daily pace is 180,000 / 30 = 6000. Twenty more days cost 120,000, which leaves 500,000 −
  // 200,000 − 120,000 = 180,000 in savings.
  const savings = projection.getSavingsTargetProjectedSavings({
    targetIncome: 500_000,
    actualSpendIncludingBills: 200_000,
    past30DaysSpend: 180_000,
    daysRemaining: 20,
  });
  const labels = (savingsTarget: number) =>
    getSavingsTileChartProps({ savings, savingsTarget, isCurrentMonth: true }).tickFormat;
  // The chart labels the target if there is one. With a target of 0, it labels the projected
  // savings, $1.8k, instead.
  expect([150_000, 10_000, 0].map(labels)).toEqual([['$0', '$1.5k'], ['$100'], ['$0', '$1.8k']]);
});

test.each([
  [106, 100, 'Wow', 'Over Target'],
  [95, 100, 'You did it', 'Met Target'],
  [5, 100, 'Every dollar', 'In the Green'],
  [-5, 100, 'broke even', 'Broke Even'],
  [-6, 100, 'more than you made', 'In The Red'],
  [0, 0, 'You did it', 'Met Target'],
  [-1, 0, 'more than you made', 'In The Red'],
  [-60, -50, 'a little hot', 'Over Target'],
])(
  'a past month with savings of %i and a target of %i shows "%s" and is tracked as "%s"',
  (saved, savingsTarget, title, outcome) => {
    // Spending is derived from the savings, so that earned minus spent gives exactly `saved`. With
    // a target of 100, a loss of 5 still counts as breaking even and a loss of 6 doesn’t. With a
    // target of 0, a loss of 1 is already in the red.
    const month = { amountEarned: 1000, amountSpent: 1000 - saved, savingsTarget };
    expect(getPastMonthSavingsTileTitleText(month)).toContain(title);
    expect(getSavingsOutcome(month)).toBe(outcome);
  },
);

test.each([
  [9899, 10_000, 'Under Budget', 'newReleases', 'Under'],
  [9900, 10_000, 'Right on Budget', undefined, 'At'],
  [10_199, 10_000, 'Right on Budget', undefined, 'Slightly Over'],
  [10_200, 10_000, 'Slightly Over Plan', 'warning', 'Slightly Over'],
  [11_000, 10_000, 'Over Budget', 'warning', 'Very Over'],
  [1, 0, 'Over Budget', 'warning', 'Very Over'],
  [-1, 0, 'Under Budget', 'newReleases', 'Under'],
])(
  'a past month with spending of %i and a budget of %i gets the chip "%s"',
  (actualSpending, expectedSpending, chip, billsBadge, outcome) => {
    // Percentages are rounded down before they are compared: 9899 of 10,000 is 98 and 9900 is 99,
    // which is where “Under Budget” ends. 10,199 is still 101, and 10,200 is 102.
    const spentPercent = tile.getSpentPercent(actualSpending, expectedSpending);
    const bills = { spentPercent, label: 'Bills & Utilities', isPastMonth: true } as const;
    const badge = tile.getIndicatorProps(bills);
    expect(tile.getPastMonthChipLabel({ spentPercent })).toBe(chip);
    expect(badge.shouldShowIndicator ? badge.iconKey : undefined).toBe(billsBadge);
    // For these past months, the bills tile and the spending tile turn red in the same rows,
    // although they get there by different rules.
    const isRed = [bills, { ...bills, label: 'Spending' } as const].map(tile.isTileOverspent);
    expect(isRed).toEqual(Array(2).fill(billsBadge === 'warning'));
    // The tracked outcome is finer than the chip: 10,199 is “Right on Budget” on the chip but
    // counts as 'Slightly Over' here.
    expect(getSpendingOutcome({ actualSpending, expectedSpending, isCurrentMonth: false })).toBe(
      outcome,
    );
  },
);

test.each([
  ['Spending', false, -100, '$1 over spending budget'],
  ['Spending', true, 0, '$0 remaining'],
  ['Bills & Utilities', false, -100, '$0 left to pay'],
  ['Bills & Utilities', true, -100, '$1 over'],
  ['Earnings', false, 50_000, '$500 to earn'],
] as const)(
  'the budget tile "%s" says how much is left, or by how much the budget was exceeded (case %#)',
  (label, isPastMonth, amountRemaining, headline) => {
    // `isSpending` and the verbs must match the label, so they are derived from it rather than
    // listed in the table.
    const line = { ...tile.budgetTileLabelMap[label], label, isSpending: label === 'Spending' };
    expect(tile.getBudgetTileLeftToSpend({ ...line, isPastMonth, amountRemaining })).toBe(headline);
  },
);

test.each([
  [true, 20_000, 15_000, 'Under Budget By', '$50', 0.75],
  [true, 20_000, 20_100, 'Over Budget By', '$1', 1],
  [true, 0, 5000, 'Over Budget By', '$50', 0],
  [false, 20_000, 26_000, 'Left To Spend', '$0', 1],
])(
  'the budget card of a category says “Left To Spend” only for the current month (case %#)',
  (isPast, budgetAmount, spentAmount, headingText, amountText, spentProportion) => {
    // Both periods come from the real clock, so the current month contains now and the last month
    // doesn’t. The proportion is capped at 1 for 20,100 of 20,000, and is 0 for a budget of 0.
    const timePeriod = isPast ? getStandardLastMonthPeriod() : getStandardThisMonthPeriod();
    expect(getLeftForSpend({ timePeriod, budgetAmount, spentAmount })).toMatchObject({
      headingText,
      amountText,
      spentProportion,
      shouldShowEditBudget: !isPast,
    });
  },
);

test.each([
  ['2027-01-31', false],
  ['2027-02-01', true],
])(
  'the budget card of a category treats January as past only from February 1 on (today: %s)',
  (day, isPast) => {
    // The period must be created while it is still January. Only then does the clock move, so that
    // the same period is judged on two different days.
    setToday('2027-01-31');
    const january = getStandardThisMonthPeriod();
    setToday(day);
    expect([isPastRange(january, '2027-01-31'), isPastRange(january, null)]).toEqual([
      isPast,
      isPast,
    ]);
  },
);

test('refunds can make the spending on “everything else” negative', () => {
  const budgetPlan = {
    amountBudgeted: 900,
    amountSpent: 100,
    budgetItems: [{ id: 'item', amount: 1, amountSpent: 300 }],
    billsAndUtilitiesBudgetItem: { targetAmount: 200, actualAmount: 200 },
    everythingElseBudgetItem: { amount: 50 },
  };
  // What remains after bills and the budgeted category is 100 − 200 − 300 = −400. It must not be
  // cut off at 0.
  expect(getBudgetAndAmountSpent({ budgetPlan, budgetItem: { id: 'everything-else' } })).toEqual({
    budgetAmount: 50,
    amountSpent: -400,
  });
});

test('the monthly budget card has up to six rings, and prefers categories with the largest budgets', () => {
  const ring = (category: string, denominator = 1) =>
    createProgressRing({ category, numerator: 1, denominator, color: '' });
  const shown = (...budgets: number[]) =>
    createProgressRings({
      incomeRing: ring('in'),
      billProgressRing: ring('bills'),
      everythingElseRing: ring('rest'),
      categoryProgressRings: budgets.map((amount) => ring(`${amount}`, amount)),
    })
      .map(({ category }) => category)
      .join();
  // Three categories fit beside the income, bills and “rest” rings. With five, the four largest
  // fill the remaining places, and both the smallest category and “rest” are dropped.
  expect([shown(1, 3, 2), shown(1, 5, 2, 4, 3)]).toEqual([
    'in,bills,3,2,1,rest',
    'in,bills,5,4,3,2',
  ]);
  // Overspending has a minus sign only in the current month.
  const heading = (isPast: boolean) => getSpendingProgress(40_000, 60_000, isPast).heading.text;
  expect([heading(false), heading(true)]).toEqual(['-$200', '$200']);
});

test('in the overview chart, a deficit of more than a quarter of the spending counts as large', () => {
  // The deficits are 0, 100 / 400 = 25 percent, and 101 / 401, just over 25 percent. Exactly a
  // quarter is still small, and breaking even is positive.
  const signs = [300, 400, 401].map(
    (spent) => getSummaryChartData({ earned: 300, spent }).savedSign,
  );
  expect(signs).toEqual(['positive', 'negativeSmall', 'negativeLarge']);
  expect([99_999, 1_234_567, 123_456_789].map(formatForSummaryChartScale)).toEqual([
    '$1,000',
    '$12k',
    '$1.2M',
  ]);
});

test.each([
  [300_000, 15, 3333],
  [349_999, 2, 1],
  [350_001, 1, 0],
])(
  'after spending %i cents of $3,500, with %i days remaining, the daily budget is %i cents',
  (amountSpentThisMonth, daysRemaining, daily) => {
    // The remainder is divided by the days and rounded: 50,000 / 15 = 3333, and 1 / 2 becomes 1.
    // Once the budget is exceeded, the result is 0 rather than negative.
    const month = { amountBudgeted: 350_000, amountSpentThisMonth, daysRemaining };
    expect(
      projection.getSavingsTargetLeftForSpendDailyAmount(month).leftForSpendDailyAmountRaw,
    ).toBe(daily);
  },
);

test.each([
  [false, 99, 'successLight', 'info'],
  [false, 100, 'metricWarningLight', 'info'],
  [true, 101, 'successLight', 'info'],
  [true, 109, 'metricWarningLight', 'info'],
  [true, 110, 'metricWarningLight', 'warning'],
])(
  'a budget chip warns at 100 percent, or above 101 percent for a past month (past: %s, spent: %i)',
  (isPastMonth, spentPercent, ...look) => {
    // The icon has its own bound: at 109 percent the color already warns, but the icon changes
    // only at 110.
    const standing = { isPastMonth, spentPercent };
    expect([tile.getChipVariant(standing), tile.getChipIcon(standing)]).toEqual(look);
  },
);

test.each([
  ['2027-01-03', '2026-12-01'],
  ['2027-01-04', '2027-01-01'],
])('on %s, the budget opens with the month that starts on %s', (day, month) => {
  setToday(day);
  const now = DateTime.now();
  // During the first three days of a month the previous month is still shown, here across the turn
  // of the year.
  expect(getDefaultTimePeriod(now).interval.start.toISODate()).toBe(month);
  // The same month of the previous year does not count as this month.
  expect([now, now.minus({ years: 1 })].map(isInThisMonth)).toEqual([true, false]);
});

test.each([
  [false, 15_000, 'You’ve spent $150 of your $200 budget.'],
  [false, 20_100, 'You’re at your budget of $200.'],
  [false, 25_000, 'You’ve spent $50 over your $200 budget.'],
  [true, 15_000, 'You spent $150 of your $200 budget.'],
  [true, 19_800, 'You were at your budget of $200.'],
  [true, 25_000, 'You spent $250 and your budget was $200.'],
])(
  'the text about a budget says how much was spent, in the past tense for a past month (case %#)',
  (isPastInterval, usedAmount, text) => {
    const usage = { usedAmount, budgetAmount: 20_000 };
    // 20,100 / 20,000 = 1.005 and 19,800 / 20,000 = 0.99 both count as “at”, so small deviations
    // are not reported as over or under.
    const budgetComparison = getBudgetSpentComparison(usage);
    expect(getBudgetContentText({ ...usage, isPastInterval, budgetComparison })).toBe(text);
  },
);
