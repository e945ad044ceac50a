/*
 * Shows transactions that still need a category in a `SpendCard`, after dropping those that look
 * like deposits. Filtering happens before the card gets the data, so its item limit and its empty
 * check apply to what is left.
 */
import { memo } from 'react';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useShownTimePeriod } from '../../ShownTimePeriod';
import { NeedsCategorization_ViewerFragmentDoc as ViewerDocument } from './InsightCards.generated';
import { SpendCard, TRANSACTION_ITEMS, type InsightProps } from './SpendCard';

export const NeedsCategorization = memo(function NeedsCategorization({
  viewer,
  isSpendingInsightsScreensOn,
}: InsightProps<FragmentType<typeof ViewerDocument>>) {
  const timePeriod = useShownTimePeriod();
  // Only a negative amount under `cash_checks` is dropped. An amount of -500 there goes, 500 there
  // stays, and -500 under another category or none stays.
  const withoutDeposits = getFragment(ViewerDocument, viewer)
    .unCategorizedTransactions.edges.map(({ node }) => node)
    .filter(({ category, amount }) => category?.iconKey !== 'cash_checks' || amount >= 0);
  return (
    <SpendCard
      {...TRANSACTION_ITEMS}
      title="Needs Categorization"
      description="Tap on a transaction category icon below to change the category."
      data={withoutDeposits}
      isSpendingInsightsScreensOn={isSpendingInsightsScreensOn}
      handleSeeMore={() => void openModal(Route.AppModal_SpendingUncategorized, { timePeriod })}
    />
  );
});
