/*
 * Checks the pure formatting step with hand-made query results, so no query or component has to
 * run. A small builder turns short tuples into the nested response shape, and the two tests cover
 * an ordinary week and one with only refunds.
 */
import { getWeeklyReviewData } from './useWeeklyReviewData';
import type { WeeklySnapshotReviewQuery } from './WeeklySnapshotReview.generated';

type Week = [totalAmount: number, totalNumTransactions: number];

const toWeek = ([totalAmount, totalNumTransactions]: Week) => ({
  spendingSummary: { totalAmount, totalNumTransactions },
});
const toList = (nodes: object[]) => ({ edges: nodes.map((node) => ({ node })) });

/**
 * The balances are the same in each test: 10000 and a null that counts as 0, against 15000 of
 * credit, which gives -5000 or -$50.
 */
function snapshotOf(week: Week, before: Week, spent: [string | null, number][]) {
  const viewer = {
    reviewWeek: toWeek(week),
    previousWeek: toWeek(before),
    transactions: toList(
      spent.map(([label, amount]) => ({ amount, category: label && { label } })),
    ),
    checkingAccounts: toList([{ displayedBalance: 10_000 }, { displayedBalance: null }]),
    creditAccounts: toList([{ displayedBalance: 12_000 }, { displayedBalance: 3000 }]),
  };
  return getWeeklyReviewData({
    startDate: '2025-07-22',
    index: 1,
    data: { viewer } as WeeklySnapshotReviewQuery,
  });
}

// Amounts are in cents. Pets and Auto both sum to 3000, and Pets wins the tie because it comes
// first; the 9000 without a category is left out.
test('the weekly snapshot compares the spending with the week before and names the top category', () => {
  expect(
    snapshotOf(
      [15_000, 4],
      [17_500, 7],
      [
        ['Pets', 1000],
        ['Auto', 4000],
        ['Auto', -1000],
        [null, 9000],
        ['Pets', 2000],
      ],
    ),
  ).toEqual({
    dateRangeLabel: 'July 29 - August 5',
    totalSpentValue: '$150',
    totalSpentCaption: '$25 less than the last 7 days',
    transactionsValue: '4',
    transactionsCaption: '3 fewer than the last 7 days',
    topCategoryName: 'Pets',
    topCategoryAmount: '$30',
    netCashValue: '-$50',
  });
});

// The sum of -500 doesn't exceed the starting 0, so the empty label stays. Equal weeks give a
// change of 0, which is worded as more.
test('a week with only refunds has no top category in the weekly snapshot', () => {
  expect(snapshotOf([-500, 1], [-500, 1], [['Pets', -500]])).toMatchObject({
    totalSpentCaption: '$0 more than the last 7 days',
    transactionsCaption: '0 more than the last 7 days',
    topCategoryName: '',
    topCategoryAmount: '$0',
  });
});
