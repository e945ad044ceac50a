/*
 * Shows the period's fee transactions in a `SpendCard`, with the shared transaction row and key.
 * The card hides itself if there are none. "See more" hands the shown period to the modal, so the
 * full list covers the same dates.
 */
import { memo } from 'react';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useShownTimePeriod } from '../../ShownTimePeriod';
import { Noteworthy_ViewerFragmentDoc as ViewerDocument } from './InsightCards.generated';
import { SpendCard, TRANSACTION_ITEMS, type InsightProps } from './SpendCard';

export const Noteworthy = memo(function Noteworthy({
  viewer,
  isSpendingInsightsScreensOn,
}: InsightProps<FragmentType<typeof ViewerDocument>>) {
  const timePeriod = useShownTimePeriod();
  return (
    <SpendCard
      {...TRANSACTION_ITEMS}
      title="Noteworthy"
      description="See any fees and interest you’ve been charged."
      data={getFragment(ViewerDocument, viewer).feeTransactions}
      isSpendingInsightsScreensOn={isSpendingInsightsScreensOn}
      handleSeeMore={() => void openModal(Route.AppModal_SpendingNoteworthy, { timePeriod })}
    />
  );
});
