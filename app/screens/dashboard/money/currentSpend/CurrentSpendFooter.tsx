/*
 * Draws the footer row of the standard spending card and picks one of three rows: an offer to
 * track a payday, the label of the next payday, or a link to spending. The first one that applies
 * wins, and each has its own press action.
 */
import { memo, useEffect } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { ContentRow, hapticFeedback } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { getPaydayLabel } from '~/models/dashboard/currentSpend';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { logger } from '~/utilities/logger/logger';
import { CurrentSpendFooter_ViewerFragmentDoc as ViewerDocument } from './CurrentSpendCard.generated';
import { handleCurrentSpendPress } from './handleCurrentSpendPress';

const containerColor = 'qz-color-fill-iconContainer';
const MONEY = { name: 'money', color: 'qz-color-icon-semantic-success', containerColor } as const;

function trackPayday(): void {
  hapticFeedback.impact();
  trackEvent('Manual Income Screen Opened');
  void openModal(Route.AppModal_ManualIncome);
}

function showPaychecks(): void {
  hapticFeedback.impact();
  trackEvent('Payday Card Opened');
  void openModal(Route.AppModal_PaycheckList_Details);
}

export const CurrentSpendFooter = memo(function CurrentSpendFooter(props: {
  viewer: FragmentType<typeof ViewerDocument>;
}) {
  const viewer = getFragment(ViewerDocument, props.viewer);
  const payday = viewer.upcomingSubscriptionCharges.nextIncomeItem?.chargeDate;
  // The label is a text for a usable date, null if getPaydayLabel rejects the date, and undefined
  // if there is no next income item. Hence the strict comparison with null below: a missing item
  // is normal and must not be logged.
  const label = payday && getPaydayLabel(payday);
  const isPast = label === null;

  // As an effect, this logs when isPast becomes true and not again on each render. The row is
  // still drawn, because a null label falls through to the spending link.
  useEffect(() => {
    if (isPast) logger.error('Charge date must not be in the past');
  }, [isPast]);

  // Checked before the label, so this row appears even if a payday is known.
  if (viewer.shouldShowManualIncome) {
    return (
      <ContentRow
        label="Track Payday"
        icon={MONEY}
        value="Start"
        indicator="add"
        onPress={trackPayday}
      />
    );
  }
  if (label)
    return <ContentRow label={label} icon={MONEY} indicator="info" onPress={showPaychecks} />;
  // The arrow function calls the handler without arguments, so its defaults apply and nothing that
  // is passed to onPress can be mistaken for options.
  return (
    <ContentRow
      label="View Spending"
      icon={{ name: 'moneyStack', containerColor }}
      indicator="chevronRight"
      onPress={() => handleCurrentSpendPress()}
    />
  );
});
