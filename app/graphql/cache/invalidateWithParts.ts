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
  const parts = new Set<string>();
  const leave = (object: string, key: string): void => {
    for (const part of [cache.resolve(object, key)].flat()) {
      if (typeof part === 'string') parts.add(part);
    }
    cache.invalidate(object, key);
  };
  const leaveAll = (object: string): void =>
    cache.inspectFields(object).forEach((field) => leave(object, field.fieldKey));

  if (fieldKey) leave(holder, fieldKey);
  else leaveAll(holder);
  // One by one: transactions lead to others in chains too long for calls within calls.
  for (const part of parts) {
    const typename = cache.resolve(part, '__typename');
    if (typeof typename === 'string' && !spared.has(typename)) leaveAll(part);
  }
}
