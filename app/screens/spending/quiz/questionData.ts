import { DateTime } from 'luxon';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { calculateTotalAmount } from '~/models/recurring/calculateTotalAmount';
import { isBudgetSetUp } from '~/models/budget/isBudgetSetUp';
import { calendarInterval } from '~/utilities/timePeriods/calendarInterval';
import { shuffle } from '~/utilities/values/shuffle';
import {
  SpendingQuizQuestion1_ViewerFragmentDoc as Question1,
  SpendingQuizQuestion2_ViewerFragmentDoc as Question2,
  SpendingQuizQuestion3_ViewerFragmentDoc as Question3,
  SpendingQuizQuestion4_ViewerFragmentDoc as Question4,
} from './SpendingQuiz.generated';

export interface QuizOption {
  id: string;
  label: string;
  icon?: { name: string; containerColor?: string };
}

export interface RightAnswer {
  id: string;
  label: string;
  amount: number;
}

type From<Document> = { viewer: FragmentType<Document> | null | undefined };

const MONTHS = 3;
const OPTIONS = 5;
const NO_DATA = { data: null, correct: null, hasCompleteData: false };

/**
 * Returns the range of the last three full months. Its end date is the first day of the current
 * month, which the range does not include.
 */
export function getQuestion3QueryVariables() {
  const startOf = (away: number) =>
    calendarInterval('month', DateTime.now(), away).start.toISODate();
  return { startOfCurrentTimePeriod: startOf(-MONTHS), endOfCurrentTimePeriod: startOf(0) };
}

/**
 * Returns a multiple-choice question. The entry with the largest amount is the right answer. If
 * amounts are equal, it is the entry that the service lists first.
 */
function toChoice(entries: (QuizOption & { amount: number })[], hasCompleteData: boolean) {
  const largest = entries.sort((a, b) => b.amount - a.amount).slice(0, OPTIONS);
  if (!largest[0]) return NO_DATA;
  const { id, label, amount } = largest[0];
  const correct: RightAnswer = { id, label, amount };
  const data: QuizOption[] = shuffle(largest.map(({ amount: _, ...option }) => option));
  return { data, correct, hasCompleteData };
}

/** Returns the cost of the active subscriptions per year. */
export function getQuestion1Data({ viewer }: From<typeof Question1>) {
  const user = getFragment(Question1, viewer);
  if (!user) return NO_DATA;
  const amount = calculateTotalAmount(
    user.subscriptions.edges
      .map(({ node }) => node)
      .filter(({ service_type: type }) => type === 'subscription' || type === 'bundled'),
  );
  const data = { amount, isBudgetSetUp: isBudgetSetUp(user.budgetPlan) };
  return { data, hasCompleteData: amount > 0 };
}

/** Returns the answers to choose from when the quiz asks for the user's favorite place to spend. */
export function getQuestion2Data({ viewer }: From<typeof Question2>) {
  const places = getFragment(Question2, viewer)?.frequentNonSubscriptionTransactions ?? [];
  return toChoice(
    places.map(({ amount, mostRecentTransaction: { id, shortName } }) => ({
      id,
      label: shortName,
      amount,
    })),
    places.length >= 4,
  );
}

/** Returns the average spending per month. */
export function getQuestion3Data({ viewer }: From<typeof Question3>) {
  const user = getFragment(Question3, viewer);
  if (!user) return NO_DATA;
  const amount = Math.max(0, user.transactionAmountSum) / MONTHS;
  return { data: { amount }, hasCompleteData: amount > 0 };
}

/**
 * Returns the answers to choose from when the quiz asks for the category with the most spending.
 */
export function getQuestion4Data({ viewer }: From<typeof Question4>) {
  const entries = getFragment(Question4, viewer)?.spendingByCategoriesExcludingBillsUtils ?? [];
  return toChoice(
    entries
      .filter(({ transactionCategory }) => transactionCategory.categoryType !== 'no_category_type')
      .map(({ amount, transactionCategory: { id, label, iconKey, colors } }) => ({
        id,
        label,
        amount,
        icon: { name: iconKey, containerColor: colors.base },
      })),
    entries.length >= OPTIONS,
  );
}
