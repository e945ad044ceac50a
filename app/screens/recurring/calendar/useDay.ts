/*
 * Works out what one cell of the calendar needs: the day's items, its two totals and its colors.
 * `useDay` memoizes the result by day, month and item list, so passing a new list computes it
 * again.
 */
import { DateTime } from 'luxon';
import { useMemo } from 'react';
import type { ColorName } from '~/component-library';
import type { CalendarChargeFragment } from './RecurringCalendarMonitored.generated';

/**
 * Counts a missing amount as 0.
 */
const total = (items: readonly CalendarChargeFragment[]): number =>
  items.reduce((sum, { chargeAmount }) => sum + (chargeAmount ?? 0), 0);

function describeDay(
  day: DateTime,
  monthStart: DateTime,
  monthItems: readonly CalendarChargeFragment[],
) {
  const now = DateTime.now();
  // ISO dates sort as text in calendar order, so the comparisons below need no parsing.
  const date = day.toISODate()!;
  const items = monthItems.filter(({ chargeDate }) => chargeDate === date);
  const isInMonth = day.hasSame(monthStart, 'month');
  const isToday = date === now.toISODate();
  const isFuture = date > now.toISODate();
  // If today is the 15th, the 10th of this month is faded, but the 15th and 20th are not. In the
  // view of an earlier month, that month's own days are not faded.
  const isFaded = !isToday && (!isInMonth || (!isFuture && day.hasSame(now, 'month')));

  // The color for neighboring months wins over the one for today.
  let cellColor: ColorName = isToday ? 'qz-color-data-primary-areafill' : 'qz-color-fill-default';
  if (!isInMonth) cellColor = 'qz-color-fill-accent';
  return {
    date,
    items,
    isToday,
    isFuture,
    isInMonth,
    chargeTotals: total(items.filter(({ subscription }) => !subscription.isIncome)),
    payrollTotals: total(items.filter(({ subscription }) => subscription.isIncome)),
    cellColor,
    numberColor: isFaded ? ('qz-color-text-subtle' as const) : ('qz-color-text-default' as const),
  };
}

/** Returns the charges, totals and colors of one day in the calendar. */
export const useDay = (...[day, monthStart, items]: Parameters<typeof describeDay>) =>
  useMemo(() => describeDay(day, monthStart, items), [day, monthStart, items]);
