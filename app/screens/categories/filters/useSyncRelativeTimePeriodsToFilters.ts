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
  /**
   * Filters that define the screen, such as its category. They remain when the user clears the
   * filters.
   */
  additionalFilters?: Partial<TransactionListFilters> | undefined;
  /**
   * The dates from the link that opened the screen. They apply until the user selects another
   * period.
   */
  dates?: FilterDates | undefined;
}

interface ScreenFilters {
  applied: TransactionListFilters;
  reset: TransactionListFilters;
}

/**
 * The filters of all open category, tag and merchant screens, with the top screen last. The store
 * contains only those of the top screen.
 */
const holders: ScreenFilters[] = [];

function storeTopFilters(): void {
  const empty = initializeEmptyTransactionListFilters();
  const { applied = empty, reset = empty } = holders.at(-1) ?? {};
  transactionsListFilterSort.setState(({ categoryScreen }) => ({
    categoryScreen: { ...categoryScreen, applied, reset },
  }));
}

/**
 * Returns the filters of a category, tag or merchant screen. When the user selects another period,
 * only the top screen changes its dates. The screens below it keep theirs.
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
  const own = useRef<ScreenFilters>({ applied: first, reset: first });

  useLayoutEffect(() => {
    const holder = own.current;
    holders.push(holder);
    storeTopFilters();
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
      storeTopFilters();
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
