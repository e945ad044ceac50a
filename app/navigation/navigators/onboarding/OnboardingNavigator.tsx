/*
 * Opens onboarding at the first step that the user still has to see. A loader stays on screen
 * while the stored sequence is searched; the route that is found becomes the initial route of a
 * stack, whose pages then open one another. If no step is eligible, the user is sent home and the
 * stack is never mounted.
 */
import { useEffect, useState } from 'react';
import { Box, ScreenLoader } from '~/component-library';
import { returnToHome, setExitOnboarding } from '~/navigation/helpers/returnToHome';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useNavigationPropSyncedToGlobalRef } from '~/navigation/helpers/useNavigationPropSyncedToGlobalRef';
import { exitOnboarding } from '~/state/slices/onboarding/exitOnboarding';
import { resumePopups } from '~/state/slices/session/resumePopups';
import { getStore } from '~/state/store/getStore';
import { createStackNavigator } from '../createStackNavigator';
import { screenFor } from '../screenFor';
import { useBareHeader } from '../useBareHeader';
import { agentBetaSteps } from './agentBetaSteps';
import { closingSteps } from './closingSteps';
import { findEligibleRoute } from './handleNextStep';
import { linkingSteps } from './linkingSteps';
import type { StepRoute } from './OnboardingSequenceStepToRoute';
import { questionSteps } from './questionSteps';

const { Navigator, Screen } = createStackNavigator();

/**
 * Every page is registered, whether or not it is in the user’s sequence, because steps open one
 * another by route name.
 */
const STEPS = [...questionSteps, ...linkingSteps, ...agentBetaSteps, ...closingSteps];
const UserJourney = screenFor(Route.Onboarding_UserJourney);

/**
 * Returns the first step that the user should see, or null until it is known. If no step is left,
 * onboarding ends.
 */
function useFirstRoute(): StepRoute | null {
  const [first, setFirst] = useState<StepRoute | null>(null);
  useEffect(() => {
    // Set before the search starts, because `returnToHome` may run as soon as the search ends.
    setExitOnboarding(() => {
      exitOnboarding();
      // Resumes the pop-ups, which are paused during onboarding. The last step also does this, but
      // the user can leave onboarding earlier.
      resumePopups();
    });
    // Reads the sequence once, when the component mounts. Later changes to it do not affect
    // `first`.
    void findEligibleRoute(getStore().getState().onboarding.sequence).then((route) =>
      route ? setFirst(route) : returnToHome(),
    );
  }, []);
  return first;
}

export function OnboardingNavigator({ navigation }: Pick<ScreenProps, 'navigation'>) {
  useNavigationPropSyncedToGlobalRef('homeOrOnboarding', navigation);
  const header = useBareHeader();
  const first = useFirstRoute();
  // A navigator uses `initialRouteName` only when it mounts, so it must not be rendered before the
  // route is known.
  if (!first) {
    return (
      <Box flex={1} backgroundColor="qz-color-surface-default">
        <ScreenLoader loading />
      </Box>
    );
  }
  return (
    <Navigator
      initialRouteName={first}
      screenOptions={{
        ...header,
        gestureEnabled: false,
      }}
    >
      {STEPS.map(({ route, component, options }) => (
        <Screen key={route} name={route} component={component} options={options} />
      ))}
      <Screen
        name={Route.Onboarding_UserJourney}
        component={UserJourney}
        options={{ headerShown: false }}
      />
    </Navigator>
  );
}
