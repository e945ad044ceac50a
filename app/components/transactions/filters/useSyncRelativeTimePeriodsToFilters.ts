/*
 * Writes the dates of the shared time period into the filters of a category screen, in both the
 * applied and the reset copy. An effect runs `sync` when the screen opens and whenever the period
 * changes, and `clear` empties the applied copy before the next run and on unmount.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTimePeriod } from '~/state/slices/reports/useTimePeriod';
import { getDatesFilterForTimePeriod } from './getDatesFilterForTimePeriod';
import { initializeEmptyTransactionListFilters } from './initializeEmptyTransactionListFilters';
import { setTransactionsListFilterSort } from './setTransactionsListFilterSort';
import type { FilterDates, TransactionListFilters } from './TransactionListFilters';

interface Options {
  /** Writes the screen's applied copy. */
  setCategoryScreenFilterSort: (filters: Partial<TransactionListFilters>) => void;
  categoryScreenFilterSort: TransactionListFilters;
  additionalFilters?: Partial<TransactionListFilters> | undefined;
  /** What the screen was opened with. They hold until the period changes. */
  dates?: FilterDates | undefined;
}

/** Keeps a category-like screen's dates in step with the period that such screens share. */
export function useSyncRelativeTimePeriodsToFilters({
  setCategoryScreenFilterSort,
  categoryScreenFilterSort,
  additionalFilters,
  dates,
}: Options): void {
  const { timePeriod } = useTimePeriod();
  const { name, interval } = timePeriod;
  const isFirstRun = useRef(true);

  const sync = useEffectEvent(() => {
    const isOpening = isFirstRun.current;
    isFirstRun.current = false;
    // The interval's end is exclusive, but `to` is inclusive. January ends at 2026-02-01 in the
    // interval, so `to` becomes 2026-01-31.
    const range =
      isOpening && dates
        ? { dates, datesFilter: undefined }
        : {
            dates: {
              from: interval.start.toISODate(),
              to: interval.end.minus({ days: 1 }).toISODate(),
            },
            datesFilter: getDatesFilterForTimePeriod({
              timePeriodStart: interval.start,
              timePeriodName: name,
            }),
          };
    // Later spreads win, so `additionalFilters` can override even the dates. The current filters
    // come from the last render, so they survive a period change although `clear` has just run.
    const filters = { ...categoryScreenFilterSort, ...range, ...additionalFilters };
    setCategoryScreenFilterSort(filters);
    setTransactionsListFilterSort('categoryScreen', 'reset', filters);
  });
  const clear = useEffectEvent(() =>
    setCategoryScreenFilterSort(initializeEmptyTransactionListFilters()),
  );

  // The effect depends on the two strings, so a new `dates` object with equal values does not run
  // it again.
  const from = dates?.from;
  const to = dates?.to;
  useEffect(() => {
    sync();
    return () => clear();
  }, [name, interval, from, to]);
}
