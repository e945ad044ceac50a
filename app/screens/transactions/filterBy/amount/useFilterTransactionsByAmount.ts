/*
 * Keeps the chosen kind and the five amount fields, and builds the filter for that kind on each
 * render. `getKind` reads the initial kind off the bounds that the given filter defines, and only
 * the fields of that kind start with its amounts. After that the kind changes through
 * `handleChange` alone.
 */
import { useState } from 'react';
import { Input, useForm } from '~/component-library';
import type { AmountFilter } from '~/components/transactions/filters/TransactionListFilters';

export type AmountKind = 'all' | 'exactly' | 'between' | 'greater' | 'less';

/**
 * Tests for undefined, so a bound of null or 0 still counts as set. `{ gteAmount: 500 }` gives
 * `greater`, and `{ gteAmount: 500, ltAmount: 1000 }` gives `between`.
 */
function getKind({ eqAmount, gteAmount, ltAmount }: AmountFilter): AmountKind {
  if (eqAmount !== undefined) return 'exactly';
  if (gteAmount !== undefined) return ltAmount === undefined ? 'greater' : 'between';
  return ltAmount === undefined ? 'all' : 'less';
}

const EMPTY = {
  amount_is: null,
  amount_between_min: null,
  amount_between_max: null,
  amount_is_greater: null,
  amount_is_less: null,
};

/**
 * `isUsed` is needed because kinds share bounds: a `gteAmount` of 500 from a `greater` filter must
 * not also fill the minimum of `between`.
 */
const field = (initialValue: number | null | undefined, isUsed: boolean) =>
  Input.Text.Currency.config({
    centsMode: 'allowed',
    initialValue: isUsed ? initialValue : null,
  });

/**
 * Returns the amount filter that the user is editing. Selecting another type, such as "Between",
 * clears the typed amounts.
 */
export function useFilterTransactionsByAmount(formAmountFilter: AmountFilter) {
  const { eqAmount, gteAmount, ltAmount } = formAmountFilter;
  const formKind = getKind(formAmountFilter);
  const [kind, setKind] = useState(formKind);
  const { formProps, values, handleReset, updateValues } = useForm({
    inputs: {
      amount_is: field(eqAmount, formKind === 'exactly'),
      amount_between_min: field(gteAmount, formKind === 'between'),
      amount_between_max: field(ltAmount, formKind === 'between'),
      amount_is_greater: field(gteAmount, formKind === 'greater'),
      amount_is_less: field(ltAmount, formKind === 'less'),
    },
    onSubmit: () => {},
  });

  const filters: Record<AmountKind, AmountFilter> = {
    all: { allAmounts: true },
    exactly: { eqAmount: values.amount_is },
    between: { gteAmount: values.amount_between_min, ltAmount: values.amount_between_max },
    greater: { gteAmount: values.amount_is_greater },
    less: { ltAmount: values.amount_is_less },
  };
  return {
    kind,
    amountFilter: filters[kind],
    formProps,
    handleChange: (next: AmountKind) => {
      handleReset();
      // Runs after the reset, so all five fields end up null even if the screen was opened with
      // amounts.
      updateValues(EMPTY);
      setKind(next);
    },
  };
}
