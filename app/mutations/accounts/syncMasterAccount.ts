import { createMutation } from '~/graphql/createMutation';
import { SyncMasterAccountDocument } from './SyncMasterAccount.generated';

/** Asks a bank for what is new. */
export const syncMasterAccount = createMutation(() => SyncMasterAccountDocument);
