/*
 * Loads the largest transactions of one period and shows them in a swipeable list, leaving the
 * header, loader and empty message to `PeriodList`.
 */
import { SwipeableTransactionListView } from '~/components/transactions/swipeList/SwipeableTransactionListView';
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import { getPeriodVariables } from '../../getPeriodVariables';
import {
  LargestTransactions_ViewerFragmentDoc as ViewerDocument,
  LargestTransactionsScreenDocument,
} from './InsightLists.generated';
import { PeriodList, type PeriodListProps } from './PeriodList';

export function LargestTransactions({ timePeriod, popModal }: PeriodListProps) {
  // The query takes more than the two dates: it asks for a limit of 10 and sets `isWeekly` to
  // false whatever the period is.
  const [query] = useQuery({
    query: LargestTransactionsScreenDocument,
    variables: { ...getPeriodVariables(timePeriod), largestTransactionsLimit: 10, isWeekly: false },
    isEssential: true,
  });
  const viewer = getFragment(ViewerDocument, query.data?.viewer);
  const entries = viewer?.largestNonSubscriptionTransactions ?? [];
  return (
    <PeriodList timePeriod={timePeriod} popModal={popModal} query={query} entries={entries}>
      <SwipeableTransactionListView transactions={entries} fillParentSpace />
    </PeriodList>
  );
}
