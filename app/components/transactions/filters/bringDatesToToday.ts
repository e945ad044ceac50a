import { DateTime } from 'luxon';
import { FILTER_TYPE_TO_DATE_RANGE } from '~/utilities/timePeriods/dateFilters';
import { equalByValue } from '~/utilities/values/equalByValue';
import type { TransactionListFilters } from './TransactionListFilters';

const renewed = new WeakMap<TransactionListFilters, TransactionListFilters>();

/**
 * Updates a range such as "This month" to the current date. Returns the same object until the dates
 * change, because a new one would render the list again.
 */
export function bringDatesToToday(filters: TransactionListFilters): TransactionListFilters {
  const { datesFilter } = filters;
  if (!datesFilter || datesFilter === 'custom' || datesFilter === 'all-dates') return filters;
  const dates = FILTER_TYPE_TO_DATE_RANGE[datesFilter](DateTime.now());
  const known = renewed.get(filters) ?? filters;
  if (equalByValue(known.dates, dates)) return known;
  const current = { ...filters, dates };
  renewed.set(filters, current);
  return current;
}
