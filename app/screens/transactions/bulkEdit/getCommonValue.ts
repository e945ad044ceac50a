import type { BulkEditTransaction } from '~/components/transactions/bulkEdit/BulkEditTransaction';

/**
 * Returns the value that all transactions have. Returns undefined if they differ or if there are
 * none.
 */
export function getCommonValue<Value>(
  [first, ...others]: readonly BulkEditTransaction[],
  read: (transaction: BulkEditTransaction) => Value,
): Value | undefined {
  if (!first) return undefined;
  const value = read(first);
  return others.every((transaction) => read(transaction) === value) ? value : undefined;
}
