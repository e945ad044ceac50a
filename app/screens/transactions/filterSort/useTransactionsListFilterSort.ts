/*
 * Reads one copy of a form area's filters together with the applied copy, and binds setters to the
 * chosen copy. On mount, and whenever the applied filters change, the chosen copy is overwritten
 * with them if it differs. Between those moments, edits stay in the chosen copy.
 */
import { useEffectEvent, useLayoutEffect, useMemo } from 'react';
import { initializeEmptyTransactionListFilters } from '~/components/transactions/filters/initializeEmptyTransactionListFilters';
import type {
  AmountFilter,
  FilterCopy,
  FormArea,
  TransactionListFilters,
  TransactionTypeFilter,
} from '~/components/transactions/filters/TransactionListFilters';
import { useTransactionsListFilterSort as useFilters } from '~/components/transactions/filters/useTransactionsListFilterSort';
import { equalByValue } from '~/utilities/values/equalByValue';
import { useSetTransactionsListFilterSort } from './useSetTransactionsListFilterSort';

/**
 * Returns a list's filters, and functions that change them. By default, these are the filters that
 * the user is editing, not the applied ones.
 */
export function useTransactionsListFilterSort(
  formArea: FormArea = 'transactionDetails',
  copy: FilterCopy = 'temporary',
) {
  const transactionsListFilterSort = useFilters(formArea, copy);
  const applied = useFilters(formArea, 'applied');
  const setTransactionsListFilterSort = useSetTransactionsListFilterSort(formArea, copy);

  // An effect event sees the latest filters without making them a dependency of the effect. If the
  // edited filters were a dependency, each edit would rerun the effect and be overwritten by the
  // applied values.
  const followApplied = useEffectEvent(() => {
    // With `copy` set to 'applied', both reads are of the same filters, so nothing is written.
    if (equalByValue(applied, transactionsListFilterSort)) return;
    // The empty filters come first because the setter takes partial fields: a field missing from
    // `applied` is cleared instead of keeping its edited value.
    setTransactionsListFilterSort({ ...initializeEmptyTransactionListFilters(), ...applied });
  });
  // Uses a layout effect, because the screen would otherwise briefly show changes that the user
  // discarded on the last visit.
  useLayoutEffect(() => followApplied(), [applied, formArea, copy]);

  const setters = useMemo(() => {
    const set = setTransactionsListFilterSort;
    return {
      updateAccountIds: (accountIds: readonly string[]) => set({ accountIds }),
      updateCategoryIds: (categoryIds: readonly string[]) => set({ categoryIds }),
      updateAmountFilter: (amount: AmountFilter) => set({ amount }),
      updateDatesFilter: ({
        dates,
        datesFilter,
      }: Pick<TransactionListFilters, 'dates' | 'datesFilter'>) => set({ dates, datesFilter }),
      updateTransactionType: (transactionType: TransactionTypeFilter) => set({ transactionType }),
      updateTransactionTagIds: (transactionTagIds: readonly string[]) => set({ transactionTagIds }),
      // Unlike the updaters above, this also sets the fields that the caller leaves out back to
      // empty.
      resetTransactionListFilter: (fields: Partial<TransactionListFilters>) =>
        set({ ...initializeEmptyTransactionListFilters(), ...fields }),
    };
  }, [setTransactionsListFilterSort]);

  return { transactionsListFilterSort, setTransactionsListFilterSort, ...setters };
}
