/*
 * Sends the mutation that unlinks a master account, wrapped in `onlyOnce` under its own key.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { UnlinkMasterAccountDocument } from './UnlinkMasterAccount.generated';

export const unlinkMasterAccount = createMutation(() => ({
  query: UnlinkMasterAccountDocument,
  wrap: (run) => onlyOnce('unlinkMasterAccount')(run),
}));
