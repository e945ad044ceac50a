/*
 * Predicts transactions after a change of date, name, category, ignored state or note. Most
 * results need little more than the input, but a new category must already be cached, because the
 * input holds just its id. Where the input leaves out an optional name, ignored state or note, the
 * matching field becomes null.
 */
import type {
  ChangeTransactionDateInput,
  RenameTransactionInput,
  SetTransactionCategoryInput,
  SetTransactionIgnoredInput,
  SetTransactionNoteInput,
} from '../../schema.generated';
import { CachedTransactionCategoryFragmentDoc } from '../CachedTransactionCategory.generated';
import { readCached } from './readCached';
import type { OptimisticResult } from './types';

export const changeTransactionDate: OptimisticResult<ChangeTransactionDateInput> = ({ input }) => ({
  __typename: 'ChangeTransactionDatePayload',
  transaction: { __typename: 'Transaction', id: input.transactionNodeId, date: input.date },
});

/**
 * Without a custom name, `custom_name` becomes null and `shortName` keeps its cached value until
 * the service responds. An empty string is not replaced, because `??` passes over only null and
 * undefined.
 */
export const renameTransaction: OptimisticResult<RenameTransactionInput> = ({ input }, cache) => {
  const transaction = { __typename: 'Transaction', id: input.transactionNodeId };
  return {
    __typename: 'RenameTransactionPayload',
    transaction: {
      ...transaction,
      custom_name: input.customName ?? null,
      shortName: input.customName ?? readCached(cache, transaction, 'shortName'),
      longName: readCached(cache, transaction, 'longName'),
      normalized_name: readCached(cache, transaction, 'normalized_name'),
    },
  };
};

export const setTransactionCategory: OptimisticResult<SetTransactionCategoryInput> = (
  { input },
  cache,
  { variables },
) => {
  // Without a category id, there is nothing to look up, so the old category stays on screen.
  if (!input.transactionCategoryNodeId) return null;
  const category = cache.readFragment(CachedTransactionCategoryFragmentDoc, {
    __typename: 'TransactionCategory',
    id: input.transactionCategoryNodeId,
  });
  // With only the id known, the transactions would get a category without its other fields. Null
  // avoids this.
  if (!category) return null;
  // The input names one transaction. The ids of others that change with it come from the
  // operation's own variables, and may be absent.
  const others = (variables['otherTransactionIds'] ?? []) as string[];
  return {
    __typename: 'SetTransactionCategoryPayload',
    updatedTransactions: [input.transactionNodeId, ...others].map((id) => {
      const transaction = { __typename: 'Transaction', id };
      // Read for each transaction, because the values can differ. The prediction passes the value
      // on unchanged, or null if it is not cached.
      const ignoredFrom = readCached(cache, transaction, 'ignoredFrom');
      return {
        ...transaction,
        ignoredFrom,
        category: { __typename: 'TransactionCategory', ...category },
      };
    }),
  };
};

export const setTransactionIgnored: OptimisticResult<SetTransactionIgnoredInput> = ({ input }) => ({
  __typename: 'SetTransactionIgnoredPayload',
  transaction: {
    __typename: 'Transaction',
    id: input.transactionNodeId,
    ignoredFrom: input.ignored ?? null,
  },
});

export const setTransactionNote: OptimisticResult<SetTransactionNoteInput> = ({ input }) => ({
  __typename: 'SetTransactionNotePayload',
  transaction: { __typename: 'Transaction', id: input.transactionNodeId, note: input.note ?? null },
});
