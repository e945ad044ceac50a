import { DateTime } from 'luxon';
import type {
  FilterDates,
  TransactionListFilters,
} from '~/components/transactions/filters/TransactionListFilters';
import {
  type DateFilter,
  FILTER_TYPE_LABELS,
  FILTER_TYPE_TO_DATE_RANGE,
} from '~/utilities/timePeriods/dateFilters';

const KEYS = [
  'all-dates',
  'last-seven-days',
  'last-thirty-days',
  'last-ninety-days',
  'this-month',
  'last-month',
  'this-year',
  'last-year',
  'custom',
] as const satisfies DateFilter[];

export type DatesSelection = Required<Pick<TransactionListFilters, 'datesFilter' | 'dates'>>;

const NO_DATES: FilterDates = { from: null, to: null };

/**
 * Returns the date ranges that the user can choose. Choosing the custom range clears both dates, so
 * the user must then select them.
 */
export const getDateFilterOptions = (choose: (selection: DatesSelection) => void) =>
  KEYS.map((key) => ({
    key,
    label: FILTER_TYPE_LABELS[key],
    onPress: () =>
      choose({
        datesFilter: key,
        dates: key === 'custom' ? NO_DATES : FILTER_TYPE_TO_DATE_RANGE[key](DateTime.now()),
      }),
  }));
