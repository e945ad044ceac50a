import { DateTime } from 'luxon';
import type { FilterDates } from './TransactionListFilters';

/** Whether a range is one whole calendar month. */
export function getIsMonthEligible({ from, to }: FilterDates): boolean {
  if (!from || !to) return false;
  const start = DateTime.fromISO(from);
  return start.day === 1 && start.endOf('month').toISODate() === to;
}
