/*
 * Loads the fee transactions of one period and shows them in a swipeable list. `PeriodList` covers
 * the loader, the header and the default empty message.
 */
import { SwipeableTransactionListView } from '~/components/transactions/swipeList/SwipeableTransactionListView';
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import { getPeriodVariables } from '../../getPeriodVariables';
import {
  NoteworthyScreenDocument,
  NoteworthyScren_ViewerFragmentDoc as ViewerDocument,
} from './InsightLists.generated';
import { PeriodList, type PeriodListProps } from './PeriodList';

export function Noteworthy({ timePeriod, popModal }: PeriodListProps) {
  const [query] = useQuery({
    query: NoteworthyScreenDocument,
    variables: getPeriodVariables(timePeriod),
    isEssential: true,
  });
  // The empty fallback gives `PeriodList` an array to work with before the data arrives.
  const entries = getFragment(ViewerDocument, query.data?.viewer)?.feeTransactions ?? [];
  return (
    <PeriodList timePeriod={timePeriod} popModal={popModal} query={query} entries={entries}>
      <SwipeableTransactionListView transactions={entries} fillParentSpace />
    </PeriodList>
  );
}
