/*
 * Shows the largest purchases of the shown period in a `SpendCard`, using the shared transaction
 * row and key. "See more" passes the same period to the modal, so both cover the same dates.
 */
import { memo } from 'react';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useShownTimePeriod } from '../../ShownTimePeriod';
import { LargestPurchases_ViewerFragmentDoc as ViewerDocument } from './InsightCards.generated';
import { SpendCard, TRANSACTION_ITEMS, type InsightProps } from './SpendCard';

export const LargestPurchases = memo(function LargestPurchases({
  viewer,
  isSpendingInsightsScreensOn,
}: InsightProps<FragmentType<typeof ViewerDocument>>) {
  const timePeriod = useShownTimePeriod();
  // `SpendCard` reads `data.length`, so a missing list must become an empty array, which in turn
  // hides the card.
  return (
    <SpendCard
      {...TRANSACTION_ITEMS}
      title="Largest Purchases"
      description="You can tap on a transaction to ignore it from your budgets or spending."
      data={getFragment(ViewerDocument, viewer).largestNonSubscriptionTransactions ?? []}
      isSpendingInsightsScreensOn={isSpendingInsightsScreensOn}
      handleSeeMore={() =>
        void openModal(Route.AppModal_SpendingLargestTransactions, { timePeriod })
      }
    />
  );
});
