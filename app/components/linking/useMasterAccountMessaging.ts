import { useMemo } from 'react';
import {
  getMasterAccountMessaging,
  type MasterAccountMessaging,
} from '~/models/accounts/getMasterAccountMessaging';
import type { MasterAccount } from '~/models/accounts/MasterAccount';

interface Options {
  masterAccount: MasterAccount;
  numberOfAccounts?: number | null;
}

/**
 * Returns the message about a bank connection that needs the user's attention, or null if the
 * connection works.
 */
export const useMasterAccountMessaging = ({
  masterAccount,
  numberOfAccounts,
}: Options): MasterAccountMessaging | null =>
  useMemo(
    () => getMasterAccountMessaging(masterAccount, numberOfAccounts),
    [masterAccount, numberOfAccounts],
  );
