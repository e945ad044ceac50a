/*
 * Enters onboarding with the caller's flags, leaves the debug menu and then polls the navigation
 * tree until the wanted screen is registered, at which point it navigates there. If the screen
 * does not turn up in time, the promise still resolves, after a logged warning.
 */
import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigate } from '~/navigation/helpers/navigate';
import { navigationRefs } from '~/navigation/helpers/navigationRefs';
import type { Route } from '~/navigation/helpers/Route';
import { enterOnboarding } from '~/state/slices/onboarding/enterOnboarding';
import type { EnterOnboardingPayload } from '~/state/slices/onboarding/onboardingReducer';
import { logger } from '~/utilities/logger/logger';
import { sleep } from '~/utilities/timing/sleep';
import { leaveMenu } from '../blocks/leaveMenu';

type OnboardingRoute =
  | Route.Onboarding_InsightTeaser
  | Route.Onboarding_AccountSharingInvite
  | Route.Onboarding_UserJourney;

/**
 * Together these allow about 30 seconds: 300 tries with 100 ms of sleep before each.
 */
const WAIT_MS = 100;
const TRIES = 300;

/**
 * The caller's flags are spread over these defaults, so a caller names only the steps it wants
 * switched on.
 */
const NOTHING_TO_ASK = {
  needToEnablePushNotifications: false,
  showAboutUserScreen: false,
  showSharedFinancesScreen: false,
  showOnboardingInsightTeaser: false,
  requireAttributionSurvey: false,
  goalsOn: false,
  requireActivateVelmorMoney: false,
};

/**
 * Searches nested navigators depth first. A route counts as known once a navigator lists its name,
 * even if the screen is not open yet. A child that has no state so far gives false, which ends the
 * recursion.
 */
const knows = (
  state: NavigationState | PartialState<NavigationState> | undefined,
  route: Route,
): boolean =>
  Boolean(
    state?.routeNames?.includes(route) || state?.routes.some((child) => knows(child.state, route)),
  );

export async function openOnboardingScreen(
  route: OnboardingRoute,
  flags: EnterOnboardingPayload,
): Promise<void> {
  enterOnboarding({ ...NOTHING_TO_ASK, ...flags });
  await leaveMenu();
  // Tries several times, because the screen does not exist until the onboarding has loaded its code
  // and data.
  for (let tries = 0; tries < TRIES; tries += 1) {
    await sleep(WAIT_MS);
    if (knows(navigationRefs.root.current?.getRootState(), route)) return navigate(route);
  }
  return logger.warn('Onboarding did not come up for the debug menu', { route });
}
