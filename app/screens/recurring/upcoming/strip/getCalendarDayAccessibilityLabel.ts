/*
 * Builds the spoken label of a calendar day, for example "Today, Monday, March 3, payday, due:
 * Rent, Gym". Income items are left out of the names, since `isPayday` already announces them.
 */
import type { DateTime } from 'luxon';
import { getSubscriptionName, type NamedCharge } from '~/models/recurring/getSubscriptionName';
import { formatDate } from '~/utilities/dates/formatDate';

export interface StripItem {
  chargeDate: string;
  subscription: NamedCharge & { isIncome: boolean };
}

interface Day {
  isToday: boolean;
  isPayday: boolean;
  date: DateTime;
  items: readonly StripItem[];
}

export function getCalendarDayAccessibilityLabel({ isToday, isPayday, date, items }: Day): string {
  const names = items
    .filter(({ subscription }) => !subscription.isIncome)
    .map(({ subscription }) => getSubscriptionName(subscription));
  // Conditions that don't hold leave `false` in the array, which the filter drops before joining.
  // A day with only income reads "payday, no charges".
  return [
    isToday && 'Today',
    formatDate(date, 'EEEE, MMMM d'),
    isPayday && 'payday',
    names.length > 0 ? `due: ${names.join(', ')}` : 'no charges',
  ]
    .filter(Boolean)
    .join(', ');
}
