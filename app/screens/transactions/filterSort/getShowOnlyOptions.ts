/*
 * Builds the checkbox rows that limit a transaction list by `metaCategory`. The caller passes the
 * current filters, the two selected states and a setter; the flags decide which rows come back,
 * and pressing a row sends a whole new filter object to the setter. Handlers keep the filters they
 * were built with, so the options must be rebuilt after a filter changes, or a press would write
 * old values back.
 */
import type { IconName } from '~/component-library';
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';

interface Options {
  isIgnoredSelected: boolean;
  isTaxDeductibleSelected: boolean;
  setTransactionsListFilterSort: (filters: TransactionListFilters) => void;
  transactionsListFilterSort: TransactionListFilters;
  showIgnoredFilter: boolean;
  showTaxDeductibleFilter: boolean;
}

export interface ShowOnlyOption {
  label: string;
  input: 'checkbox';
  icon: IconName;
  formProps: { onChange: () => void; selected: boolean };
}

/**
 * Returns the checkboxes for ignored and tax-deductible transactions. They share a field of the
 * filter, so checking one unchecks the other.
 */
export function getShowOnlyOptions({
  isIgnoredSelected,
  isTaxDeductibleSelected,
  setTransactionsListFilterSort,
  transactionsListFilterSort,
  showIgnoredFilter,
  showTaxDeductibleFilter,
}: Options): ShowOnlyOption[] {
  const toggle = (metaCategory: 'ignored' | 'taxDeductible', selected: boolean) => ({
    selected,
    // A press on a selected box stores `undefined`, which leaves neither category set.
    onChange: () =>
      setTransactionsListFilterSort({
        ...transactionsListFilterSort,
        metaCategory: selected ? undefined : metaCategory,
      }),
  });
  const ignored: ShowOnlyOption = {
    label: 'Ignored',
    input: 'checkbox',
    icon: 'ignoreAction',
    formProps: toggle('ignored', isIgnoredSelected),
  };
  const taxDeductible: ShowOnlyOption = {
    label: 'Tax Deductible',
    input: 'checkbox',
    icon: 'taxDeductible',
    formProps: toggle('taxDeductible', isTaxDeductibleSelected),
  };
  return [
    ...(showIgnoredFilter ? [ignored] : []),
    ...(showTaxDeductibleFilter ? [taxDeductible] : []),
  ];
}
