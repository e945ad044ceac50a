/*
 * Loads the uncategorized transactions of one period and shows them in a swipeable list. Unlike
 * the screens that rely on the default message, it supplies its own empty state, which mentions
 * the period.
 */
import { SwipeableTransactionListView } from '~/components/transactions/swipeList/SwipeableTransactionListView';
import { getFragment } from '~/graphql/getFragment';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import { getPeriodVariables } from '../../getPeriodVariables';
import { NeedsCategorizationEmptyState } from './emptyStates';
import {
  NeedsCategorizationScreen_ViewerFragmentDoc as ViewerDocument,
  NeedsCategorizationScreenDocument,
} from './InsightLists.generated';
import { PeriodList, type PeriodListProps } from './PeriodList';

export function NeedsCategorization({ timePeriod, popModal }: PeriodListProps) {
  const [query] = useQuery({
    query: NeedsCategorizationScreenDocument,
    variables: getPeriodVariables(timePeriod),
    isEssential: true,
  });
  const viewer = getFragment(ViewerDocument, query.data?.viewer);
  // The hook is called before any data exists, hence the optional chaining. The same entries feed
  // both the header in `PeriodList` and the visible list.
  const entries = useMemoizedNodesFromConnection(viewer?.unCategorizedTransactions);
  return (
    <PeriodList
      timePeriod={timePeriod}
      popModal={popModal}
      query={query}
      entries={entries}
      renderEmpty={(text) => (
        <NeedsCategorizationEmptyState timePeriodText={text} popModal={popModal} />
      )}
    >
      <SwipeableTransactionListView transactions={entries} fillParentSpace />
    </PeriodList>
  );
}
