/*
 * Tests the figures that `getChartData` derives on a given day: totals, the comparison with the
 * previous month, the typical income and the budget. Each test passes `onDay` only the fields it
 * is about, and empty data fills the others. `onDay` also freezes luxon's clock, which is shared
 * by all tests and therefore restored after each one.
 */
import { DateTime, Settings } from 'luxon';
import { makeFragmentData } from '~/graphql/makeFragmentData';
import { GetChartData_ViewerFragmentDoc } from './GetChartData.generated';
import { getChartData } from './getChartData';

const onDay = (iso: string, viewer: object) => {
  // The time has no offset, so it is read in the local time zone and the date is the same wherever
  // the tests run.
  const millis = DateTime.fromISO(`${iso}T12:00`).toMillis();
  Settings.now = () => millis;
  const empty = { id: '1', current: [], previous: [], earningsHistory: [], budgetPlan: null };
  return getChartData({
    fragment: makeFragmentData({ ...empty, ...viewer }, GetChartData_ViewerFragmentDoc),
  });
};

afterEach(() => {
  Settings.now = () => Date.now();
});

test('on March 31, the month’s spending minus refunds is compared with all of February', () => {
  // The running total peaks at 500 on March 2 and ends at 500 - 700 = -200, so the upper bound has
  // to come from the peak. March has 31 days and February 28, so the comparison uses February's
  // last total, 100 + 250 = 350.
  const data = onDay('2026-03-31', {
    current: [
      { date: '2026-03-02', amount: 500 },
      { date: '2026-03-30', amount: -700 },
    ],
    previous: [
      { date: '2026-02-01', amount: 100 },
      { date: '2026-02-28', amount: 250 },
    ],
  });
  expect(data).toMatchObject({
    currentTotal: -200,
    previousCompareTotal: 350,
    amountUpperBound: 500,
    dateUpperBound: 31,
  });
});

test('on the first day of a month, the month is only compared with the first day of the previous one', () => {
  const previous = [
    { date: '2026-02-01', amount: 100 },
    { date: '2026-02-02', amount: 250 },
  ];
  expect(onDay('2026-03-01', { previous }).previousCompareTotal).toBe(100);
});

// With an even number of months, as in the second case, the higher of the two middle values is
// expected, not their average.
test.each([
  [[-3000, -1000, -2000], 2000],
  [[-1000, -3000], 3000],
  [[], 0],
])(
  'with the monthly earnings %j (stored as negative amounts), the typical income is %d',
  (amounts, median) => {
    const earningsHistory = amounts.map((amount) => ({ amount }));
    expect(onDay('2026-03-10', { earningsHistory }).medianMonthlyIncome).toBe(median);
  },
);

test.each([
  [500_000, 423_500],
  [null, 0],
])(
  'the spending chart shows a budget only if the user has set one up (entered income: %s)',
  (income, budgetAmount) => {
    // The target of 500,000 leaves savings of 76,544, which round to 76,500, so the budget becomes
    // 423,500.
    const budgetPlan = {
      custom_income: income,
      custom_bills: 0,
      budgetItems: [],
      amountBudgetedWithRecurring: 423_456,
      earningsBudgetItem: { targetAmount: 500_000 },
    };
    expect(onDay('2026-03-10', { budgetPlan }).budgetAmount).toBe(budgetAmount);
  },
);
