import { useState } from 'react';
import type { AmountFilter } from '~/components/transactions/filters/TransactionListFilters';
import { getAmountMessage } from './getAmountMessage';
import type { AmountKind } from './useFilterTransactionsByAmount';

/**
 * Checks the typed amounts. The screen calls `validate` when a field loses focus, so that no error
 * appears while the user is typing.
 */
export function useAmountValidators(kind: AmountKind, amountFilter: AmountFilter) {
  const [messages, setMessages] = useState<Partial<Record<AmountKind, string>>>({});
  return {
    errorMessage: messages[kind] ?? '',
    validate: () => setMessages({ ...messages, [kind]: getAmountMessage(amountFilter) }),
  };
}
