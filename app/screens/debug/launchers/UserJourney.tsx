/*
 * Adds an expandable debug row with two actions for the user journey. One opens its onboarding
 * screen directly, and the other resets the journey's server-side dismissibles through
 * restartAfter.
 */
import { ContentRowExpandable } from '~/component-library';
import { USER_JOURNEY_STEPS } from '~/models/journey/USER_JOURNEY_STEPS';
import { resetServerSideDismissibles } from '~/mutations/debug/resetServerSideDismissibles';
import { Route } from '~/navigation/helpers/Route';
import { useBusy } from '~/utilities/react/useBusy';
import { DebugActionButton, DebugActions } from '../blocks/DebugActionButton';
import { restartAfter } from '../blocks/restartAfter';
import { openOnboardingScreen } from './openOnboardingScreen';

/**
 * Takes the values of USER_JOURNEY_STEPS, not its keys, and adds the name for the dismissed card,
 * so that a single request resets the steps and the card together.
 */
const stepNames = [...Object.values(USER_JOURNEY_STEPS), 'user_journey_card_dismissed'];

const openJourney = () =>
  void openOnboardingScreen(Route.Onboarding_UserJourney, {
    hasMasterAccountsLinked: true,
    devOnlySkipOnboardingScreens: true,
    reason: 'DEBUG_user_journey',
  });

const resetJourney = () =>
  restartAfter(() => resetServerSideDismissibles({ stepNames }), {
    title: 'Resetting journey dismissibles...',
    canClose: false,
  });

export function UserJourney() {
  // Only the runner is needed here, because the buttons do not show a loading state.
  const [, run] = useBusy();
  return (
    <ContentRowExpandable icon="map" label="User Journey" hasBorderWhenOpen>
      <DebugActions>
        <DebugActionButton label="Open User Journey Onboarding" onPress={openJourney} />
        <DebugActionButton
          label="Reset Journey Dismissibles"
          onPress={() => void run(resetJourney)}
        />
      </DebugActions>
    </ContentRowExpandable>
  );
}
