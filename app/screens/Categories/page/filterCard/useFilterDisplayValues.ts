/*
 * Turns the active filters into display values for dates and amounts, with the chosen time period
 * as the default for the dates.
 */
import { DateTime } from 'luxon';
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';
import { getAmountFilterDisplay } from '~/models/categories/getAmountFilterDisplay';
import { getDateFilterDisplay } from '~/models/categories/getDateFilterDisplay';
import { useTimePeriod } from '~/state/slices/reports/useTimePeriod';

export function useFilterDisplayValues(filters: TransactionListFilters) {
  const { timePeriod } = useTimePeriod();
  // A period that ends later today is not past yet; one that ended last month is.
  const isPastInterval = timePeriod.interval.end < DateTime.now();
  return {
    dates: getDateFilterDisplay({ ...filters, defaultTimePeriod: timePeriod, isPastInterval }),
    amounts: getAmountFilterDisplay({ amountFilter: filters.amount }),
  };
}
