/*
 * Feeds the frequent spending groups into a `SpendCard` and renders each as a `FrequentSpendRow`.
 * The groups are masked twice, so the viewer fragment is read first and the row fragment after it.
 * The shown period is handed to the modal, so the full list covers the same dates as the card.
 */
import { memo } from 'react';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { useShownTimePeriod } from '../../ShownTimePeriod';
import { FrequentSpendRow } from '../FrequentSpendRow';
import { FrequentSpendRow_GroupFragmentDoc } from '../FrequentSpendRow.generated';
import { FrequentSpend_ViewerFragmentDoc as ViewerDocument } from './InsightCards.generated';
import { SpendCard, type InsightProps } from './SpendCard';

/**
 * Marks a negative total as money received: -1200 is formatted as 1200 with "+ " in front, while
 * 1200 gets no sign. `Math.abs` keeps a minus from appearing next to the plus.
 */
const formatTotal = (amount: number) =>
  `${amount < 0 ? '+ ' : ''}${formatWholeAmount(Math.abs(amount))}`;

export const FrequentSpend = memo(function FrequentSpend({
  viewer,
  isSpendingInsightsScreensOn,
}: InsightProps<FragmentType<typeof ViewerDocument>>) {
  const timePeriod = useShownTimePeriod();
  const groups = getFragment(ViewerDocument, viewer).frequentNonSubscriptionTransactions;
  return (
    <SpendCard
      title="Frequent Spend"
      data={getFragment(FrequentSpendRow_GroupFragmentDoc, groups)}
      keyExtractor={(group) => group.mostRecentTransaction.id}
      renderItem={(group, isLast) => (
        <FrequentSpendRow group={group} value={formatTotal(group.amount)} border={!isLast} />
      )}
      isSpendingInsightsScreensOn={isSpendingInsightsScreensOn}
      handleSeeMore={() => void openModal(Route.AppModal_SpendingFrequentSpend, { timePeriod })}
    />
  );
});
