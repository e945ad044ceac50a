import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useTimePeriod } from '~/state/slices/reports/useTimePeriod';
import { initializeEmptyTransactionListFilters } from '~/components/transactions/filters/initializeEmptyTransactionListFilters';
import { setTransactionsListFilterSort } from '~/components/transactions/filters/setTransactionsListFilterSort';
import type {
  FilterDates,
  TransactionListFilters,
} from '~/components/transactions/filters/TransactionListFilters';
import { transactionsListFilterSort } from '~/components/transactions/filters/transactionsListFilterSort';
import { getDatesOfPeriod, nameDates } from './getDatesOfPeriod';

interface Options {
  /** What the screen is about: clearing the filters keeps it. */
  additionalFilters?: Partial<TransactionListFilters> | undefined;
  /** What the screen was opened with. They hold until the period changes. */
  dates?: FilterDates | undefined;
}

interface Holder {
  applied: TransactionListFilters;
  reset: TransactionListFilters;
}

/** Such screens can lie on top of each other. The store's one area belongs to the uppermost. */
const holders: Holder[] = [];

function handOver(): void {
  const empty = initializeEmptyTransactionListFilters();
  const { applied = empty, reset = empty } = holders.at(-1) ?? {};
  transactionsListFilterSort.setState(({ categoryScreen }) => ({
    categoryScreen: { ...categoryScreen, applied, reset },
  }));
}

/**
 * The filters of a category-like screen, right from its first drawing. Their dates follow the
 * period that such screens share; a screen that is covered by another keeps its own.
 */
export function useSyncRelativeTimePeriodsToFilters({
  additionalFilters,
  dates,
}: Options = {}): TransactionListFilters {
  const { timePeriod } = useTimePeriod();
  const [first] = useState(() => ({
    ...initializeEmptyTransactionListFilters(),
    ...(dates ? nameDates(dates) : getDatesOfPeriod(timePeriod)),
    ...additionalFilters,
  }));
  const [filters, setFilters] = useState<TransactionListFilters>(first);
  const own = useRef<Holder>({ applied: first, reset: first });

  useLayoutEffect(() => {
    const holder = own.current;
    holders.push(holder);
    handOver();
    const unsubscribe = transactionsListFilterSort.subscribe(
      ({ categoryScreen: { applied, reset } }) => {
        if (holders.at(-1) !== holder) return;
        Object.assign(holder, { applied, reset });
        setFilters(applied);
      },
    );
    return () => {
      unsubscribe();
      holders.splice(holders.indexOf(holder), 1);
      handOver();
    };
  }, []);

  const followed = useRef(timePeriod.interval);
  useEffect(() => {
    if (followed.current.equals(timePeriod.interval)) return;
    followed.current = timePeriod.interval;
    if (holders.at(-1) !== own.current) return;
    for (const copy of ['applied', 'reset'] as const)
      setTransactionsListFilterSort('categoryScreen', copy, getDatesOfPeriod(timePeriod));
  }, [timePeriod]);

  return filters;
}
