import { DateTime } from 'luxon';
import { PAGE_SIZE } from '~/components/transactions/swipeList/transactionListMetrics';
import { narrowNodeType } from '~/graphql/narrowNodeType';
import { useQuery } from '~/graphql/useQuery';
import { AccountScreenDocument } from './AccountScreen.generated';

interface Options {
  accountNodeId: string;
}

/** Loads the data for all screens about one account, so they share one cached response. */
export function useAccountScreenQuery({ accountNodeId }: Options) {
  const today = DateTime.now();
  const thisMonth = today.startOf('month');
  const [{ data, fetching, stale }, refetchQuery] = useQuery({
    query: AccountScreenDocument,
    variables: {
      accountId: accountNodeId,
      accountIds: [accountNodeId],
      thisMonthStart: thisMonth.toISODate(),
      lastThreeMonthStart: thisMonth.minus({ months: 3 }).toISODate(),
      sixMonthsAgo: today.minus({ months: 6 }).toISODate(),
      pageSize: PAGE_SIZE,
    },
    isEssential: true,
  });
  return {
    account: narrowNodeType(data?.account, 'Account'),
    viewer: data?.viewer ?? null,
    /** Whether the service has responded that the account does not exist. */
    isMissing: data !== undefined && data.account?.__typename !== 'Account' && !fetching && !stale,
    refetch: refetchQuery,
  };
}
