/*
 * Checks how the list filters become request variables. Each row overrides some fields of the
 * empty filters, and `toMatchObject` compares just the keys that the row names.
 */
import { renderHook } from '@testing-library/react-native';
import { initializeEmptyTransactionListFilters } from '~/components/transactions/filters/initializeEmptyTransactionListFilters';
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';
import { useScreenVariables } from './useScreenVariables';

// A period without an end date also loses its start date. The end moves one day on, so 2024-02-29
// in a leap year becomes 2024-03-01. The lower amount moves up by one, from 5000 to 5001.
test.each<[Partial<TransactionListFilters>, object]>([
  [{}, { gteDate: '1900-01-01', ltDate: '2999-01-01', metaCategory: 'all' }],
  [{ dates: { from: '2024-03-01', to: null } }, { gteDate: '1900-01-01', ltDate: '2999-01-01' }],
  [
    { dates: { from: '2024-02-01', to: '2024-02-29' } },
    { gteDate: '2024-02-01', ltDate: '2024-03-01' },
  ],
  [{ amount: { gteAmount: 5000 } }, { gteAmount: 5001 }],
  [{ transactionType: 'credit' }, { transactionFilterType: 'credit' }],
])(
  'a transaction list with the filters %j sends the request variables %j',
  async (filters, variables) => {
    const { result } = await renderHook(() =>
      useScreenVariables({ ...initializeEmptyTransactionListFilters(), ...filters }),
    );
    expect(result.current).toMatchObject(variables);
  },
);
