import { getMasterAccountDescription } from '~/models/accounts/getMasterAccountDescription';

interface Options {
  masterAccount: Parameters<typeof getMasterAccountDescription>[0];
  balanceHistoryCount?: number;
}

/**
 * Returns the line below a connection’s name. Do not memoize the line, because it can contain the
 * time since the last update.
 */
export const useMasterAccountDescription = ({
  masterAccount,
  balanceHistoryCount,
}: Options): string | null => getMasterAccountDescription(masterAccount, balanceHistoryCount);
