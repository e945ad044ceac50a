import { waitFor } from '@testing-library/react-native';
import { navigationRefs, type AppNavigation } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import { enterOnboarding } from '~/state/slices/onboarding/enterOnboarding';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { OnboardingNavigator } from './OnboardingNavigator';

test('who has no step left to see gets home, where pop-ups may open', async () => {
  const { getState } = getStore();
  enterOnboarding({ reason: 'test', hasMasterAccountsLinked: true });
  expect(getState().session.popupsPaused).toBe(true);
  navigationRefs.homeStack.current = {
    getState: () => ({ routes: [{}] }),
  } as unknown as AppNavigation;
  await renderScreen(OnboardingNavigator, { route: Route.HomeOrOnboarding_Onboarding });
  await waitFor(() => expect(getState().onboarding.isOnboarding).toBe(false));
  expect(getState().session.popupsPaused).toBe(false);
});
