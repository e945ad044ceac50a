/*
 * Sends the mutation that syncs accounts, with variables from the caller.
 */
import { createMutation } from '~/graphql/createMutation';
import { SyncAccountsDocument } from './SyncAccounts.generated';

export const syncAccounts = createMutation(() => SyncAccountsDocument);
