import { getMasterAccountDescription } from '~/models/accounts/getMasterAccountDescription';

interface Options {
  masterAccount: Parameters<typeof getMasterAccountDescription>[0];
  balanceHistoryCount?: number;
}

/** One line under a connection's name. Not kept, since it tells how long ago something was. */
export const useMasterAccountDescription = ({
  masterAccount,
  balanceHistoryCount,
}: Options): string | null => getMasterAccountDescription(masterAccount, balanceHistoryCount);
