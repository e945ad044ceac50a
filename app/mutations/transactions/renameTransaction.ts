/*
 * Renames one transaction through `countEdit`, so callers pass the bare input without an `input`
 * key.
 */
import { createMutation } from '~/graphql/createMutation';
import { countEdit } from './countEdit';
import { RenameTransactionDocument } from './RenameTransaction.generated';

export const renameTransaction = createMutation(() => ({
  query: RenameTransactionDocument,
  wrap: countEdit,
}));
