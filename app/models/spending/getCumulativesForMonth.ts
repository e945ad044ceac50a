import type { DateTime } from 'luxon';

export interface AmountOnDay {
  date: string;
  amount: number;
}

/**
 * Returns the running total for each day of the month. `points` must be in order, with at most one
 * point per day.
 */
export function getCumulativesForMonth(
  points: readonly AmountOnDay[],
  { numberOfDays, firstDayOfMonth }: { numberOfDays: number; firstDayOfMonth: DateTime },
): AmountOnDay[] {
  let next = 0;
  let amount = 0;
  return Array.from({ length: numberOfDays }, (_, index) => {
    const day = index + 1;
    const point = points[next];
    if (point && Number(point.date.slice(8, 10)) === day) {
      amount += point.amount;
      next += 1;
    }
    return { date: firstDayOfMonth.set({ day }).toISODate()!, amount };
  });
}
