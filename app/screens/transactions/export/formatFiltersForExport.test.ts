/*
 * Checks how list filters turn into the input of an export request. Each case changes a few fields
 * of an empty filter and names only the fields it expects, because `toMatchObject` accepts others.
 */
import { initializeEmptyTransactionListFilters } from '~/components/transactions/filters/initializeEmptyTransactionListFilters';
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';
import { formatFiltersForExport } from './formatFiltersForExport';

// Upper bounds are exclusive: an exact amount of 1250 becomes 1250 to 1251, and a last day of
// March 31 becomes an end date of April 1.
test.each<[Partial<TransactionListFilters>, object]>([
  [{ amount: { eqAmount: 1250 } }, { minAmountCents: 1250, maxAmountCents: 1251 }],
  [{ amount: { gteAmount: 1000, ltAmount: 2000 } }, { minAmountCents: 1001, maxAmountCents: 2000 }],
  [
    { dates: { from: '2024-03-01', to: '2024-03-31' } },
    { dateStart: '2024-03-01', dateEnd: '2024-04-01' },
  ],
  [
    { transactionType: 'credit', categoryIds: ['c'] },
    { transactionFilterType: 'credit', transactionCategoryNodeIds: ['c'] },
  ],
  [
    { accountIds: ['a'], transactionTagIds: ['t'], metaCategory: 'ignored' },
    { accountNodeIds: ['a'], transactionTagNodeIds: ['t'], metaCategory: 'ignored' },
  ],
  [
    { query: 'cafe', sort: 'amount' },
    { searchTerm: 'cafe', order: 'amount' },
  ],
])('the filter %j exports the same transactions as the list shows', (filter, input) => {
  expect(
    formatFiltersForExport({ ...initializeEmptyTransactionListFilters(), ...filter }),
  ).toMatchObject(input);
});
