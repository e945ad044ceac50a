import type { BulkEditType, BulkEditUndoRequest } from './BulkEditRequest';

export interface BulkEditResult {
  transactions?: readonly { id: string }[] | null;
  transactionOverrideIds?: readonly string[] | null;
  batchReference?: string | null;
}

/**
 * Returns the request that undoes a change, or undefined if the response contains nothing to undo.
 */
export function toUndoRequest(
  type: BulkEditType,
  result: BulkEditResult | null | undefined,
): BulkEditUndoRequest | undefined {
  const { transactions, transactionOverrideIds, batchReference } = result ?? {};
  if (!transactionOverrideIds?.length && !batchReference) return undefined;
  return {
    type,
    transactionIds: (transactions ?? []).map(({ id }) => id),
    transactionOverrideIds: transactionOverrideIds ?? [],
    ...(type === 'tags' && { batchReference: batchReference ?? '' }),
  };
}
