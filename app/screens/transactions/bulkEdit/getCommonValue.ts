import type { BulkEditTransaction } from '~/components/transactions/bulkEdit/BulkEditTransaction';

/** What all the transactions have in common; undefined when they differ, or when there are none. */
export function getCommonValue<Value>(
  [first, ...others]: readonly BulkEditTransaction[],
  read: (transaction: BulkEditTransaction) => Value,
): Value | undefined {
  if (!first) return undefined;
  const value = read(first);
  return others.every((transaction) => read(transaction) === value) ? value : undefined;
}
