import { createMutation } from '~/graphql/createMutation';
import { SyncMasterAccountDocument } from './SyncMasterAccount.generated';

/** Requests new data from one linked bank. */
export const syncMasterAccount = createMutation(() => SyncMasterAccountDocument);
