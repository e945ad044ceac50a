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

/** What to tell about a connection that needs the user; null for one that doesn't. */
export const useMasterAccountMessaging = ({
  masterAccount,
  numberOfAccounts,
}: Options): MasterAccountMessaging | null =>
  useMemo(
    () => getMasterAccountMessaging(masterAccount, numberOfAccounts),
    [masterAccount, numberOfAccounts],
  );
