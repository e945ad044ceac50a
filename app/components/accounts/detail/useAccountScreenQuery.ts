import { DateTime } from 'luxon';
import { PAGE_SIZE } from '~/components/transactions/swipeList/transactionListMetrics';
import { narrowNodeType } from '~/graphql/narrowNodeType';
import { useQuery } from '~/graphql/useQuery';
import { AccountScreenDocument } from './AccountScreen.generated';

interface Options {
  accountNodeId: string;
}

/** All that the screens of one account show. They share one answer. */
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
    /** Answered, and there is no such account. */
    isMissing: data !== undefined && data.account?.__typename !== 'Account' && !fetching && !stale,
    refetch: refetchQuery,
  };
}
