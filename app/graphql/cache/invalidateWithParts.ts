import type { Cache } from '@urql/exchange-graphcache';

/** Lists all over the app lead to these, which stay true when one of the lists is not. */
const SHARED: ReadonlySet<string> = new Set([
  'Account',
  'CancellationTicket',
  'Institution',
  'MasterAccount',
  'Service',
  'Subscription',
  'SubscriptionNegotiation',
  'Transaction',
  'TransactionCategory',
  'TransactionTagNode',
  'User',
]);

/**
 * Makes a field stale, or an object with all its fields, and what is found through it. If that
 * outlived the field, the first query to ask again would bring it back with the old values of all
 * that only others read.
 */
export function invalidateWithParts(
  cache: Cache,
  holder: string,
  fieldKey?: string,
  spared = SHARED,
): void {
  const keys = fieldKey ? [fieldKey] : cache.inspectFields(holder).map((field) => field.fieldKey);
  for (const key of keys) {
    const parts = [cache.resolve(holder, key)].flat();
    cache.invalidate(holder, key);
    for (const part of parts) {
      const typename = typeof part === 'string' && cache.resolve(part, '__typename');
      if (typeof typename === 'string' && !spared.has(typename)) {
        invalidateWithParts(cache, part as string, undefined, spared);
      }
    }
  }
}
