/*
 * Unwraps a transaction for the quick edits, whether the caller holds a fragment reference, a
 * legacy object or nothing. The hooks for ignoring, renaming, notes and tags call it while
 * rendering and do nothing on press without a transaction.
 */
import type { FragmentType } from '~/graphql/getFragment';
import { getFragmentOrLegacyType } from '~/graphql/getFragmentOrLegacyType';
import {
  type TransactionQuickEdits_TransactionFragment,
  TransactionQuickEdits_TransactionFragmentDoc,
} from './TransactionQuickEdits.generated';

type None = null | undefined;

/** The transaction to edit. Null or undefined if it is not loaded. */
export type EditedTransaction =
  | FragmentType<typeof TransactionQuickEdits_TransactionFragmentDoc>
  | TransactionQuickEdits_TransactionFragment
  | None;

export const readQuickEdits = (transaction: EditedTransaction) =>
  getFragmentOrLegacyType<TransactionQuickEdits_TransactionFragment, None>(
    TransactionQuickEdits_TransactionFragmentDoc,
    transaction,
  );
