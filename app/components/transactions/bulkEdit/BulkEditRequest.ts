import type { IgnoredFrom } from '~/graphql/schema.generated';
import type { BulkEditTransaction } from './BulkEditTransaction';

export interface BulkEditUpdates {
  rename: { name: string };
  category: { category_id: string; label: string };
  /** A calendar day. */
  date: { date: string };
  ignore: { ignoredFrom: IgnoredFrom | null };
  /** The whole new set. */
  tags: { tagIds: readonly string[] };
}

export type BulkEditType = keyof BulkEditUpdates;

/** What a sheet asks for. */
export interface BulkEditRequest<Type extends BulkEditType> {
  type: Type;
  updates: BulkEditUpdates[Type];
  transactions: readonly BulkEditTransaction[];
}

/**
 * Carries a request out and tells the user. Answers whether it worked; never fails. A sheet stays
 * open after a failure, so that nothing has to be chosen or typed again.
 */
export type BulkEditHandler<Type extends BulkEditType> = (
  request: BulkEditRequest<Type>,
) => Promise<boolean>;

export interface BulkEditUndoRequest {
  type: BulkEditType;
  transactionIds: readonly string[];
  transactionOverrideIds: readonly string[];
  /** Only, and always, of a change of tags. */
  batchReference?: string | undefined;
}
