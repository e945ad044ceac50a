import { formatTimeAgo } from '~/utilities/dates/formatTimeAgo';
import { describeStatements } from './describeStatements';

interface DescribedMasterAccount {
  source: string;
  status: string;
  last_fetch?: string | null | undefined;
  isIssuedCard?: boolean | null | undefined;
}

/**
 * Describes in one line how current a connection’s data is. Returns null if there is nothing to
 * say.
 */
export function getMasterAccountDescription(
  { source, status, last_fetch: lastFetch, isIssuedCard }: DescribedMasterAccount,
  balanceHistoryCount = 0,
): string | null {
  if (source === 'applecard_csv') return describeStatements(balanceHistoryCount);
  if (status === 'error' || status === 'disconnected') return 'Account disconnected';
  if (lastFetch && !isIssuedCard) return `Last synced ${formatTimeAgo(lastFetch)}`;
  return null;
}
