/*
 * Sorts a month's recurring items into two expense groups, each with its items, transactions and
 * total. Items without a transaction are dropped first, then each group picks its service types
 * and keeps what is paid.
 */
import { isSubscriptionPaid } from '~/models/recurring/isSubscriptionPaid';
import type { RecurringExpensesOfMonthQuery } from './RecurringExpenses.generated';

export type ExpenseItem = NonNullable<
  RecurringExpensesOfMonthQuery['viewer']
>['subscriptionCalendarItems'][number];

const GROUPS = [
  { label: 'Subscriptions', serviceTypes: ['subscription', 'bundled'] },
  { label: 'Bills + Utilities', serviceTypes: ['bill', 'utility'] },
];

/**
 * An item must pass both tests: a listed service type and a paid status.
 */
export const filterItemsByServiceType = (
  items: readonly ExpenseItem[],
  serviceTypes: readonly string[],
): ExpenseItem[] =>
  items.filter(
    ({ subscription, paymentStatus }) =>
      serviceTypes.includes(subscription.service_type ?? '') && isSubscriptionPaid(paymentStatus),
  );

/**
 * A missing transaction becomes an empty array, which flatMap drops, so the result can be shorter
 * than the input.
 */
export const extractTransactions = (items: readonly ExpenseItem[]) =>
  items.flatMap(({ transaction }) => transaction ?? []);

/** What the banks have shown, newest first. What is ignored from everything is no expense. */
export function groupExpenses(all: readonly ExpenseItem[]) {
  // filter returns a new array, so reverse doesn't disturb the caller's readonly list. Newest
  // first holds as long as the input comes oldest first.
  const counted = all
    .filter(({ transaction }) => transaction && transaction.ignoredFrom !== 'everything')
    .reverse();
  return GROUPS.map(({ label, serviceTypes }) => {
    const items = filterItemsByServiceType(counted, serviceTypes);
    const transactions = extractTransactions(items);
    // Amounts of 1599 and 899 add up to 2498; a group without transactions totals 0 and is still
    // returned.
    const totalCents = transactions.reduce((sum, { amount }) => sum + amount, 0);
    return { label, items, transactions, totalCents };
  });
}
