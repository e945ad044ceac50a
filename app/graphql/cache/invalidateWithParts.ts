import type { Cache } from '@urql/exchange-graphcache';

/**
 * Types whose objects appear in many lists. They stay valid when one of these lists becomes stale.
 */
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
 * Marks one field of an object as stale, or all fields if `fieldKey` is missing. Also marks the
 * objects that these fields contain, because the next query may reload only some of their values.
 * Skips the types in `spared`.
 */
export function invalidateWithParts(
  cache: Cache,
  holder: string,
  fieldKey?: string,
  spared = SHARED,
): void {
  const parts = new Set<string>();
  const invalidateField = (object: string, key: string): void => {
    for (const part of [cache.resolve(object, key)].flat()) {
      if (typeof part === 'string') parts.add(part);
    }
    cache.invalidate(object, key);
  };
  const invalidateObject = (object: string): void =>
    cache.inspectFields(object).forEach((field) => invalidateField(object, field.fieldKey));

  if (fieldKey) invalidateField(holder, fieldKey);
  else invalidateObject(holder);
  // Also visits the objects that are added to `parts` during the loop. With recursion, a long chain
  // of linked transactions could exceed the call stack.
  for (const part of parts) {
    const typename = cache.resolve(part, '__typename');
    if (typeof typename === 'string' && !spared.has(typename)) invalidateObject(part);
  }
}
