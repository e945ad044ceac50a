import type { AmountFilter } from '~/components/transactions/filters/TransactionListFilters';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { equalByValue } from '~/utilities/values/equalByValue';
import { isAmountFilterComplete } from './getAmountMessage';
import { useAmountValidators } from './useAmountValidators';
import { type AmountKind } from './useFilterTransactionsByAmount';

interface Options {
  kind: AmountKind;
  amountFilter: AmountFilter;
  /** The filter that the screen was opened with. */
  formAmountFilter: AmountFilter;
  setAmountFilter: (filter: AmountFilter) => void;
}

/**
 * Disables "Done" until the user has entered new, valid amounts. "All Amounts" needs no input, so
 * "Done" is always enabled for it.
 */
export function useFilterTransactionsByAmountValidation({
  kind,
  amountFilter,
  formAmountFilter,
  setAmountFilter,
}: Options) {
  const closeModal = useCloseModal();
  const isUnchanged = kind !== 'all' && equalByValue(amountFilter, formAmountFilter);
  return {
    ...useAmountValidators(kind, amountFilter),
    isDisabled: isUnchanged || !isAmountFilterComplete(amountFilter),
    handleClose: (): void => {
      setAmountFilter(amountFilter);
      void closeModal();
    },
  };
}
