/*
 * Chooses what the dashboard shows for the credit score: an invitation to activate it, the reason
 * why there is no score, or the score with its chart. The choice runs in that order, from the
 * enrollment and migration state to the latest entry of the score data. Both the chart and the row
 * below it open the credit report.
 */
import { memo } from 'react';
import { Card, ContentRow, hapticFeedback, Pressable } from '~/component-library';
import { ChartCardHeader } from '~/components/dashboard/chartCard/ChartCardHeader';
import { CARD_CONTENT_HEIGHT } from '~/components/dashboard/chartCard/chartCardSizes';
import { SwipeyCardsFooter } from '~/components/dashboard/chartCard/SwipeyCardsFooter';
import { trackDashboard_ChartCardInteracted } from '~/components/dashboard/chartCard/trackDashboard_ChartCardInteracted';
import { useCardPartHeight } from '~/components/dashboard/chartCard/useCardPartHeight';
import { UNSCORABLE_CODES } from '~/models/credit/unscorableCodes';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useLoadInitialBasicCreditScoreData } from '~/state/credit/useBasicCreditScoreData';
import { useCreditScoreState } from '~/state/credit/useCreditScoreState';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import { CreditScoreChart } from '../CreditScoreChart';
import { CreditScoreErrorCard } from '../CreditScoreErrorCard';
import { trackDashboardSwipeyCardViewed } from '../dashboardCard/creditCardEvents';
import { useVelmorCreditScoresExperience } from '../dashboardCard/useVelmorCreditScoresExperience';
import { ActivateCreditScoreCard } from './ActivateCreditScoreCard';
import { getCreditScoreState } from './getCreditScoreState';

/**
 * `active` tells the two kinds of tap apart: true for opening the report, false for starting the
 * activation.
 */
const trackTap = (active: boolean) =>
  trackDashboard_ChartCardInteracted({ interaction: 'Tapped', feature: 'credit_score', active });

/**
 * Shared by the chart and the “View Credit Report” row, so a tap on either is recorded in the same
 * way.
 */
function openReport() {
  hapticFeedback.impact();
  trackTap(true);
  void jumpToHomeScreen(Route.Home_CreditReport);
}

/** The credit score in the dashboard's carousel. */
export const CreditScoreCard = memo(function CreditScoreCard() {
  const {
    basicCreditData,
    experianSubscription: subscription,
    loading,
    errorTimeoutMessage,
  } = useLoadInitialBasicCreditScoreData();
  const { requiresVelmorCreditMigration, isUnknown } = useVelmorCreditScoresExperience();
  const { isLockedOut } = useCreditScoreState();
  const contentSize = useCardPartHeight(CARD_CONTENT_HEIGHT);
  // Compared with `true`, so a lock state that is not known yet does not disable the button by
  // itself.
  const isBusy = loading || isUnknown || isLockedOut === true;
  // The user must be both enrolled and verified. A required migration overrides both, so even a
  // verified user gets the activation card until it is done.
  const isActive =
    !requiresVelmorCreditMigration &&
    !!subscription?.isEnrolledWithExperian &&
    subscription.isVerifiedWithExperian;
  // The condition holds the event back until the card is active and nothing is pending. It does
  // not look at the score, so a card that explains a missing score counts as viewed too.
  useEffectOnce(
    () => trackDashboardSwipeyCardViewed('Credit Score', 'Active'),
    isActive && !isBusy,
  );

  // A required migration takes precedence over enrollment. The promises are not awaited, because
  // nothing here depends on the modal.
  function activate() {
    trackTap(false);
    if (requiresVelmorCreditMigration) void openModal(Route.AppModal_ExperianVelmorCreditMigration);
    else
      void openModal(Route.AppModal_CreditScoreEnroll, {
        isEnrolled: false,
        enrollmentPath: 'Dashboard',
      });
  }

  // `isUnknown` is checked again because the subscription alone can make `isActive` true before
  // the migration answer has arrived. `loading` is left out on purpose of this condition: for an
  // active user, a reload does not bring the activation card back.
  if (!isActive || isUnknown)
    return <ActivateCreditScoreCard loading={isBusy} onPress={activate} />;
  // The first entry counts as the latest. With '712' the card goes on to the chart. Missing data,
  // an empty score or a code such as '9002' leads to the error card, even if older entries hold
  // real scores.
  const latest = basicCreditData?.[0]?.score;
  if (!latest || UNSCORABLE_CODES.includes(latest)) {
    return <CreditScoreErrorCard firstScore={latest} publicErrorMessage={errorTimeoutMessage} />;
  }

  // From here on the latest entry is a real score, so the header and the accessibility value can
  // show it without further checks.
  const { icon, message, currentMonthScore } = getCreditScoreState({ basicCreditData });
  return (
    <Card>
      <Pressable
        {...contentSize}
        accessibilityLabel="Credit Score"
        accessibilityValue={{ text: currentMonthScore }}
        onPress={openReport}
      >
        <ChartCardHeader
          label="Credit Score"
          amount={currentMonthScore}
          icon={icon}
          subText={message}
        />
        <CreditScoreChart scores={basicCreditData} />
      </Pressable>
      <SwipeyCardsFooter>
        <ContentRow
          label="View Credit Report"
          icon={{ name: 'score', containerColor: 'qz-color-fill-iconContainer' }}
          indicator="chevronRight"
          onPress={openReport}
        />
      </SwipeyCardsFooter>
    </Card>
  );
});
