import type { Cache } from '@urql/exchange-graphcache';
import { getViewerFields } from './getViewerFields';
import { getViewerKey } from './getViewerKey';
import { invalidateWithParts } from './invalidateWithParts';

/** Fields of the viewer that lead to categories, to groups of them, or to a tag. */
const HOLDERS = new Set([
  'transactionMetaCategory',
  'billsUtilitiesTransactionCategory',
  'transactionCategories',
  'transactionTag',
]);

const SUMS = new Set([
  'transactionAmountSum',
  'transactionHistory',
  'transactionCount',
  'spendingSummary',
  'average3MonthSpend',
]);

/**
 * Makes the sums stale that hang on category objects, for every period. The objects stay: each
 * listed transaction shows one.
 */
export function invalidateSums(cache: Cache): void {
  const viewer = getViewerKey(cache);
  const keys = getViewerFields(cache)
    .filter(({ fieldName }) => HOLDERS.has(fieldName))
    .flatMap(({ fieldKey }) => cache.resolve(viewer, fieldKey) as string | string[] | null);
  for (const key of new Set(keys)) {
    if (typeof key !== 'string') continue;
    for (const { fieldName, fieldKey } of cache.inspectFields(key)) {
      if (SUMS.has(fieldName)) invalidateWithParts(cache, key, fieldKey);
    }
  }
}
