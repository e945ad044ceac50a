/*
 * Leads the user from a loading page through a breakdown to a final reveal. The pages are built
 * once, outside the component, and the navigator registers them and picks a header style by route.
 */
import { Route } from '~/navigation/helpers/Route';
import { UserJourneyDashboardBreakdownScreen } from '~/screens/onboarding/finish/journey/UserJourneyDashboardBreakdownScreen';
import { UserJourneyLoadingInterstitialScreen } from '~/screens/onboarding/finish/journey/UserJourneyLoadingInterstitialScreen';
import { UserJourneyRevealScreen } from '~/screens/onboarding/finish/journey/UserJourneyRevealScreen';
import { createStackNavigator } from '../createStackNavigator';
import { useHeaderStyles } from '../useHeaderStyles';
import { step } from './stepFrame';

const { Navigator, Screen } = createStackNavigator();

/**
 * The loading page uses `replace`, which removes it from the stack, so going back can’t show it
 * again. The breakdown uses `navigate` and stays beneath the reveal.
 */
const SCREENS = [
  step(Route.UserJourney_LoadingInterstitial, ({ navigation }) => (
    <UserJourneyLoadingInterstitialScreen
      onContinue={() => navigation.replace(Route.UserJourney_DashboardBreakdown)}
    />
  )),
  step(Route.UserJourney_DashboardBreakdown, ({ navigation }) => (
    <UserJourneyDashboardBreakdownScreen
      onContinue={() => navigation.navigate(Route.UserJourney_JourneyReveal)}
    />
  )),
  step(Route.UserJourney_JourneyReveal, UserJourneyRevealScreen),
];

export function UserJourneyNavigator() {
  const { headerTransparent, headerSurfaceSubtle } = useHeaderStyles();
  return (
    <Navigator
      screenOptions={({ route }) => ({
        headerTitle: '',
        // Together with the next two options, this removes the header’s back button and the swipe,
        // so neither leads to an earlier page.
        headerLeft: () => null,
        headerBackVisible: false,
        gestureEnabled: false,
        ...(route.name === Route.UserJourney_JourneyReveal
          ? { headerStyle: headerSurfaceSubtle }
          : { headerStyle: headerTransparent, headerTransparent: true }),
      })}
    >
      {SCREENS.map(({ route, component }) => (
        <Screen key={route} name={route} component={component} />
      ))}
    </Navigator>
  );
}
