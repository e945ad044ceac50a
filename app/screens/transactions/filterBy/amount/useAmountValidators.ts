import { useState } from 'react';
import type { AmountFilter } from '~/components/transactions/filters/TransactionListFilters';
import { getAmountMessage } from './getAmountMessage';
import type { AmountKind } from './useFilterTransactionsByAmount';

/**
 * Returns the error message for the selected type of amount filter. The message changes only when
 * the user leaves a field.
 */
export function useAmountValidators(kind: AmountKind, amountFilter: AmountFilter) {
  const [messages, setMessages] = useState<Partial<Record<AmountKind, string>>>({});
  return {
    errorMessage: messages[kind] ?? '',
    validate: () => setMessages({ ...messages, [kind]: getAmountMessage(amountFilter) }),
  };
}
