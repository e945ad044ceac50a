import { isSubscriptionPaid } from '~/models/recurring/isSubscriptionPaid';
import type { RecurringExpensesOfMonthQuery } from './RecurringExpenses.generated';

export type ExpenseItem = NonNullable<
  RecurringExpensesOfMonthQuery['viewer']
>['subscriptionCalendarItems'][number];

const GROUPS = [
  { label: 'Subscriptions', serviceTypes: ['subscription', 'bundled'] },
  { label: 'Bills + Utilities', serviceTypes: ['bill', 'utility'] },
];

export const filterItemsByServiceType = (
  items: readonly ExpenseItem[],
  serviceTypes: readonly string[],
): ExpenseItem[] =>
  items.filter(
    ({ subscription, paymentStatus }) =>
      serviceTypes.includes(subscription.service_type ?? '') && isSubscriptionPaid(paymentStatus),
  );

/**
 * Returns the payments for the given charges, except for those set to "Ignore from Everything". If
 * a payment is split, only the parts that belong to the charge are returned.
 */
export const extractTransactions = (items: readonly ExpenseItem[]) =>
  items
    .flatMap(({ transaction, subscription }) => {
      if (!transaction) return [];
      const { splitTransactions: parts, ...whole } = transaction;
      return parts.length > 0
        ? parts.filter((part) => part.subscription?.id === subscription.id)
        : [whole];
    })
    .filter(({ ignoredFrom }) => ignoredFrom !== 'everything');

/**
 * Groups the payments for subscriptions and for bills. Each group has a total and lists the newest
 * transaction first.
 */
export const groupExpenses = (all: readonly ExpenseItem[]) =>
  GROUPS.map(({ label, serviceTypes }) => {
    const transactions = extractTransactions(filterItemsByServiceType(all, serviceTypes).reverse());
    const totalCents = transactions.reduce((sum, { amount }) => sum + amount, 0);
    return { label, transactions, totalCents };
  });
