/*
 * Tests the calculations of the weekly review and the weeks of a streak. The helpers build entries
 * at a distance in days from one fixed Monday, so that weekdays and the limits of weeks are
 * predictable. The cases focus on refunds, ties, rounding and lists that are longer than the three
 * items shown.
 */
import { DateTime } from 'luxon';
import { generateStreakWeeks } from '../streaks/generateStreakWeeks';
import { calculateSpendByCategory } from './calculateSpendByCategory';
import { getLargestTransactions } from './getLargestTransactions';
import { getTopMerchants } from './getTopMerchants';
import { processSpendComparisonData } from './processSpendComparisonData';
import { formatDayList, processTotalSpendData } from './processTotalSpendData';

const monday = DateTime.fromISO('2025-03-03');
/**
 * Day 0 is the Monday and day 6 the Sunday. Negative days are in the week before.
 */
const on = (day: number, amount: number) => ({
  date: monday.plus({ days: day }).toISODate()!,
  amount,
});
const at = (shortName: string, amount: number, merchantShortName: string | null = null) => ({
  shortName,
  amount,
  merchantShortName,
});

// In the first case, Monday's 300 + 200 ties with Friday's 500, and the days are named by date,
// not in the order of the entries. The average divides by 7 even if some days have no entries: 250
// / 7 is rounded to 36. In the last case, refunds exceed the spending, so no day is named.
test.each([
  [[on(4, 500), on(0, 300), on(0, 200), on(2, 499)], 1499, 214, 'Monday and Friday'],
  [[on(6, 100), on(1, 100), on(3, 100), on(0, -50)], 250, 36, 'Tuesday, Thursday, and Sunday'],
  [[on(0, 100), on(0, -900)], 0, 0, ''],
])(
  'the weekly review shows the total, the daily average and the days with the most spending (case %#)',
  (entries, totalSpend, averageDailySpend, days) => {
    const week = processTotalSpendData(entries);
    expect(week).toMatchObject({ totalSpend, averageDailySpend });
    expect(formatDayList(week.highestSpendDayNames)).toBe(days);
  },
);

// The difference is 1000 - (-250) = 1250, although the current week is shown as 0.
test('the comparison of two weeks counts all refunds, but shows a negative total as zero', () => {
  expect(
    processSpendComparisonData([on(-7, 1000)], [on(0, -250)], monday.minus({ weeks: 1 }), monday),
  ).toMatchObject({
    difference: 1250,
    spentLess: true,
    previousWeekTotal: 1000,
    currentWeekTotal: 0,
  });
});

// Two visits rank above one visit with a larger amount. The average of 100 and 101 is rounded up
// to 101. `A` and `B` tie, so the name decides, and `B` is cut off as the fourth merchant.
test('the weekly review lists the most visited merchants first, and shortens long names', () => {
  const long = 'X'.repeat(29);
  const { merchants, truncation } = getTopMerchants([
    at('Mine', 900, 'Shop'),
    at(long, 100),
    at(long, 101),
    at('B', 5),
    at('A', 5),
  ]);
  expect(merchants.map(({ name, average }) => [name, average])).toEqual([
    [`${'X'.repeat(25)}...`, 101],
    ['Shop', 900],
    ['A', 5],
  ]);
  expect(truncation).toEqual({ originalName: long, originalLength: 29 });
  // A name from `merchantShortName` is kept whole, however long it is.
  expect(getTopMerchants([at('Mine', 1, long)]).truncation).toBeNull();
});

// The total is 6500. The three largest make 6000, which is 92%, and separately 46%, 31% and 15%.
test('percentages in the weekly review refer to the whole week’s spending, not to the three items shown', () => {
  const amounts = [500, 3000, 1000, 2000];
  expect(getLargestTransactions(amounts.map((amount) => at('A', amount))).share).toBe(92);
  const entries = amounts.map((amount) => ({
    amount,
    transactionCategory: { id: `c${amount}`, label: 'A' },
  }));
  const { categories, topCategory } = calculateSpendByCategory(entries, [
    { node: { category: { id: 'c3000' } } },
    { node: { category: null } },
  ]);
  expect(categories.map(({ share }) => share)).toEqual([46, 31, 15]);
  expect(topCategory).toMatchObject({ amount: 3000, transactionCount: 1 });
});

// The first review falls in the middle of a week, which counts from its Monday. Two earlier weeks,
// the current one and four later ones make 7. The current day is a Sunday, which still belongs to
// the week of the Monday before.
test('the weeks of a streak start with the first weekly review and end four weeks from now', () => {
  const weeks = generateStreakWeeks(['2025-02-19'], monday.plus({ days: 6 }));
  expect(weeks).toHaveLength(7);
  expect(weeks[0]).toEqual({ date: '2025-02-17', isCompleted: true, isCurrent: false });
  expect(weeks[2]).toEqual({ date: '2025-03-03', isCompleted: false, isCurrent: true });
});

test('in the comparison of two weeks’ spending, each week ends on a Sunday', () => {
  const weekBefore = monday.minus({ weeks: 1 });
  expect(processSpendComparisonData([], [], weekBefore, monday).chartData).toMatchObject([
    { startDate: '2025-02-24', endDate: '2025-03-02' },
    { startDate: '2025-03-03', endDate: '2025-03-09' },
  ]);
});
