/*
 * Loads the frequent spending groups of one period and lists them all below the period header.
 * `PeriodList` handles loading and the empty case, so only the query and the rows are defined
 * here. The rows are the same component that the insights card uses.
 */
import { ScrollBoxIfNeeded } from '~/component-library';
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { getPeriodVariables } from '../../getPeriodVariables';
import { FrequentSpendRow } from '../FrequentSpendRow';
import { FrequentSpendRow_GroupFragmentDoc } from '../FrequentSpendRow.generated';
import {
  FrequentSpendScreen_ViewerFragmentDoc as ViewerDocument,
  FrequentSpendScreenDocument,
} from './InsightLists.generated';
import { PeriodList, type PeriodListProps } from './PeriodList';

export function FrequentSpend({ timePeriod, popModal }: PeriodListProps) {
  const [query] = useQuery({
    query: FrequentSpendScreenDocument,
    variables: getPeriodVariables(timePeriod),
    isEssential: true,
  });
  // The groups fall back to an empty array until data arrives. This is required because the `map`
  // below runs on every render, even while `PeriodList` shows its loader instead of the children.
  const groups = getFragment(
    FrequentSpendRow_GroupFragmentDoc,
    getFragment(ViewerDocument, query.data?.viewer)?.frequentNonSubscriptionTransactions ?? [],
  );
  return (
    <PeriodList timePeriod={timePeriod} popModal={popModal} query={query} entries={groups}>
      <ScrollBoxIfNeeded>
        {groups.map((group, index) => (
          <FrequentSpendRow
            key={group.mostRecentTransaction.id}
            group={group}
            value={formatWholeAmount(group.amount)}
            border={index < groups.length - 1}
          />
        ))}
      </ScrollBoxIfNeeded>
    </PeriodList>
  );
}
