import type { IgnoredFrom } from '~/graphql/schema.generated';
import type { BulkEditTransaction } from './BulkEditTransaction';

export interface BulkEditUpdates {
  rename: { name: string };
  category: { category_id: string; label: string };
  /** A calendar day, such as `2024-04-05`. */
  date: { date: string };
  ignore: { ignoredFrom: IgnoredFrom | null };
  /** Replaces all current tags of the transactions. */
  tags: { tagIds: readonly string[] };
}

export type BulkEditType = keyof BulkEditUpdates;

/** The change that the user chose in a sheet, and the transactions to change. */
export interface BulkEditRequest<Type extends BulkEditType> {
  type: Type;
  updates: BulkEditUpdates[Type];
  transactions: readonly BulkEditTransaction[];
}

/**
 * Carries out a change and shows the user whether it worked. Returns false instead of throwing, so
 * the sheet with the user's input stays open.
 */
export type BulkEditHandler<Type extends BulkEditType> = (
  request: BulkEditRequest<Type>,
) => Promise<boolean>;

export interface BulkEditUndoRequest {
  type: BulkEditType;
  transactionIds: readonly string[];
  transactionOverrideIds: readonly string[];
  /** Identifies a change of tags, so the service can undo it. Missing for other changes. */
  batchReference?: string | undefined;
}
