/*
 * Sends the mutation that deletes a manual account, wrapped in `onlyOnce` under its own key.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { DeleteManualAccountDocument } from './DeleteManualAccount.generated';

export const deleteManualAccount = createMutation(() => ({
  query: DeleteManualAccountDocument,
  wrap: (run) => onlyOnce('deleteManualAccount')(run),
}));
