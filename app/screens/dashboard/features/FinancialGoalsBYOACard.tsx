/*
 * Invites the user to track savings goals with their own accounts, until the card is dismissed. A
 * stored flag connects the two ends: dismissing sets it, and the component reads it to render
 * nothing. Views and dismissals are reported with the same location.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { PictogramPair } from '~/components/dashboard/PictogramPair';
import { ImpressionAwareView } from '~/components/impression/ImpressionAwareView';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { dismiss } from '~/state/dismissibles/dismiss';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { InvitationCard } from './InvitationCard';

const PLACE = { location: 'Dashboard' };

const trackViewed = () => trackEvent('Financial Goals BYOA Card Viewed', PLACE);

/**
 * Leaves the dismissal flag alone, so opening the feature does not by itself remove the card.
 */
const getStarted = () =>
  void openModal(Route.AppModal_FinancialGoalsBringOwnAccountChoice, {
    isExtendedOnboarding: false,
    skipFirstScreen: true,
    entryPoint: 'DashboardBYOACard',
  });

/**
 * The key has to match the one that the component reads, or the card would stay.
 */
function dismissCard(): void {
  trackEvent('Financial Goals BYOA Card Dismissed', PLACE);
  dismiss('financialGoalsBYOADashboardCard');
}

export function FinancialGoalsBYOACard() {
  if (useDismissedValue('financialGoalsBYOADashboardCard')) return null;
  return (
    <ImpressionAwareView fillParent={false} onEnterViewport={trackViewed}>
      <InvitationCard
        title="Savings"
        text="Use your own accounts to keep track of your financial goals"
        buttonLabel="Get started"
        illustration={<PictogramPair main="savePiggyBank" behind="spendReport" size={132} />}
        onPress={getStarted}
        onDismiss={dismissCard}
      />
    </ImpressionAwareView>
  );
}
