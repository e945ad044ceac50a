import { DateTime } from 'luxon';
import type { FilterDates } from './TransactionListFilters';

/** Returns whether a range is exactly one calendar month. */
export function getIsMonthEligible({ from, to }: FilterDates): boolean {
  if (!from || !to) return false;
  const start = DateTime.fromISO(from);
  return start.day === 1 && start.endOf('month').toISODate() === to;
}
