/*
 * Fetches two adjacent weeks of a challenge and turns them into display texts. The hook derives
 * the query dates from the start date and the week index, then hands the response to a pure
 * function that compares the weeks, finds the top category and formats the amounts. That function
 * needs the same start date and index as the query, or the date label won't match the figures.
 */
import { DateTime } from 'luxon';
import { useQuery } from '~/graphql/useQuery';
import { formatDate } from '~/utilities/dates/formatDate';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import {
  WeeklySnapshotReviewDocument,
  type WeeklySnapshotReviewQuery,
} from './WeeklySnapshotReview.generated';

export interface SnapshotWeek {
  startDate: string;
  /**
   * Counts weeks from zero, so 0 is the week that begins on the start date.
   */
  index: number;
}

type Viewer = NonNullable<WeeklySnapshotReviewQuery['viewer']>;

/**
 * Expects a valid ISO date, since toISODate returns null for an invalid one and the assertion
 * hides that from the type checker. From 2025-07-22, one week gives 2025-07-29.
 */
const weekStart = (startDate: string, weeks: number) =>
  DateTime.fromISO(startDate).plus({ weeks }).toISODate()!;
/**
 * A missing balance counts as 0, so one such account doesn't spoil the sum.
 */
const balanceOf = ({ edges }: Viewer['creditAccounts']) =>
  edges.reduce((sum, { node }) => sum + (node.displayedBalance ?? 0), 0);

/**
 * Sums by label, so refunds lower their own category. Transactions without a category are skipped
 * and can't win.
 */
function getTopCategory({ edges }: Viewer['transactions']): [label: string, amount: number] {
  const sums = new Map<string, number>();
  for (const { node } of edges) {
    if (node.category)
      sums.set(node.category.label, (sums.get(node.category.label) ?? 0) + node.amount);
  }
  // The strict comparison keeps the earlier category on a tie, and the starting 0 means a category
  // must have a positive sum to be named.
  return [...sums].reduce((best, next) => (next[1] > best[1] ? next : best), ['', 0]);
}

export function getWeeklyReviewData({
  startDate,
  index,
  data,
}: SnapshotWeek & { data: WeeklySnapshotReviewQuery | undefined }) {
  const viewer = data?.viewer;
  if (!viewer) return undefined;
  const week = viewer.reviewWeek.spendingSummary;
  const before = viewer.previousWeek.spendingSummary;
  // Positive when this week is higher. The captions show the absolute value and put the sign into
  // words: 15000 after 17500 reads as $25 less.
  const spendChange = week.totalAmount - before.totalAmount;
  const countChange = week.totalNumTransactions - before.totalNumTransactions;
  const [topCategoryName, topAmount] = getTopCategory(viewer.transactions);
  return {
    dateRangeLabel: [index, index + 1]
      .map((weeks) => formatDate(weekStart(startDate, weeks), 'MMMM d'))
      .join(' - '),
    totalSpentValue: formatWholeAmount(week.totalAmount),
    totalSpentCaption: `${formatWholeAmount(Math.abs(spendChange))} ${spendChange >= 0 ? 'more' : 'less'} than the last 7 days`,
    transactionsValue: String(week.totalNumTransactions),
    transactionsCaption: `${Math.abs(countChange)} ${countChange >= 0 ? 'more' : 'fewer'} than the last 7 days`,
    topCategoryName,
    topCategoryAmount: formatWholeAmount(topAmount),
    netCashValue: formatWholeAmount(
      balanceOf(viewer.checkingAccounts) - balanceOf(viewer.creditAccounts),
    ),
  };
}

export function useWeeklyReviewData({ startDate, index }: SnapshotWeek) {
  // The reviewed week starts on the date the previous one ends. For index 0 the previous week lies
  // before the challenge, from seven days before its start date.
  const [{ data }] = useQuery({
    query: WeeklySnapshotReviewDocument,
    variables: {
      previousWeekStart: weekStart(startDate, index - 1),
      previousWeekEnd: weekStart(startDate, index),
      reviewWeekStart: weekStart(startDate, index),
      reviewWeekEnd: weekStart(startDate, index + 1),
    },
    isEssential: true,
  });
  return { loading: !data, data: getWeeklyReviewData({ startDate, index, data }) };
}
