/*
 * Leads the user through the setup of a watchlist: an introduction, a search and a confirmation.
 * The params of the outer route go only to the search screen, which receives them as props. The
 * search ends by resetting the stack to the confirmation, and this changes what going back means
 * there.
 */
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useFlowHeader } from '../useFlowHeader';

const { Navigator, Screen } = createStackNavigator();

const GettingStarted = fullScreen(Route.WatchlistOnboarding_GettingStarted, {
  props: ({ navigation }) => ({
    navigateToNextScreen: () => navigation.navigate(Route.WatchlistOnboarding_Search),
    // This screen is the first in its stack, so `goBack` passes to the parent navigator and leaves
    // the onboarding.
    navigateToPreviousScreen: () => navigation.goBack(),
  }),
});

const Search = fullScreen(Route.WatchlistOnboarding_Search, {
  // The callback comes after the spread, so a param of the same name can't replace it.
  props: ({ route, navigation }) => ({
    ...route.params,
    // Removes the setup's screens, so that the user can't go back to them. The watchlist is already
    // saved.
    navigateToNextScreen: () =>
      navigation.reset({ routes: [{ name: Route.WatchlistOnboarding_Confirmation }] }),
  }),
});

const Confirmation = fullScreen(Route.WatchlistOnboarding_Confirmation, {
  frame: { statusBarColor: 'qz-color-surface-subtle', backgroundColor: 'qz-color-surface-subtle' },
  // After the reset, the confirmation is the only screen in this stack, so `goBack` closes the
  // whole onboarding.
  props: ({ navigation }) => ({ navigateToNextScreen: () => navigation.goBack() }),
});

const NO_HEADER = { headerShown: false };

export const WatchlistOnboardingNavigator = ({
  route: { params },
}: ScreenProps<Route.HomeStack_WatchListOnboarding>) => (
  <Navigator screenOptions={useFlowHeader()}>
    <Screen
      name={Route.WatchlistOnboarding_GettingStarted}
      component={GettingStarted}
      options={NO_HEADER}
    />
    <Screen
      name={Route.WatchlistOnboarding_Search}
      component={Search}
      initialParams={params}
      options={{ headerTitle: 'Add to watchlist' }}
    />
    <Screen
      name={Route.WatchlistOnboarding_Confirmation}
      component={Confirmation}
      options={NO_HEADER}
    />
  </Navigator>
);
