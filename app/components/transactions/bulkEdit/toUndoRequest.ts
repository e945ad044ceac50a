import type { BulkEditType, BulkEditUndoRequest } from './BulkEditRequest';

/** What a mutation of several transactions answers. */
export interface BulkEditResult {
  transactions?: readonly { id: string }[] | null;
  transactionOverrideIds?: readonly string[] | null;
  batchReference?: string | null;
}

/** Nothing when the answer names nothing that could be undone. */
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
