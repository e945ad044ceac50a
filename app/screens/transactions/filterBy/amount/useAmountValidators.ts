import { useState } from 'react';
import type { AmountFilter } from '~/components/transactions/filters/TransactionListFilters';
import { getAmountMessage } from './getAmountMessage';
import type { AmountKind } from './useFilterTransactionsByAmount';

/**
 * Returns the error message of the selected type. It stays until the user leaves one of the fields
 * again.
 */
export function useAmountValidators(kind: AmountKind, amountFilter: AmountFilter) {
  const [messages, setMessages] = useState<Partial<Record<AmountKind, string>>>({});
  return {
    errorMessage: messages[kind] ?? '',
    validate: () => setMessages({ ...messages, [kind]: getAmountMessage(amountFilter) }),
  };
}
