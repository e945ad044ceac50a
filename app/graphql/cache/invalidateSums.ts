import type { Cache } from '@urql/exchange-graphcache';
import { getViewerFields } from './getViewerFields';
import { getViewerKey } from './getViewerKey';
import { invalidateWithParts } from './invalidateWithParts';

/** Fields of `viewer` that return objects with sums: categories, groups of categories and tags. */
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
 * Marks the sums of each category and tag as stale, for all periods. Keeps the categories
 * themselves, because otherwise all lists of transactions would load again.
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
