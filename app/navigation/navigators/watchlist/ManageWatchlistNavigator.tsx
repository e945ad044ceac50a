/*
 * Runs the management of a watchlist as a nested stack with two screens, the list and a screen for
 * adding to it. `ManageWatchlistScreen` splits its route params into the name of the first screen
 * and the rest, which becomes the initial params of both screens. When one screen opens the other,
 * it hands over its own params, so the cohort stays the same throughout the flow.
 */
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import type { ManageWatchlistParams } from '~/navigation/helpers/watchlist/navigateToManageWatchlist';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useHeaderStyles } from '../useHeaderStyles';
import { useFlowHeader } from '../useFlowHeader';

const { Navigator, Screen } = createStackNavigator();

const Manage = fullScreen(Route.Watchlist_ManageWatchlistL2, {
  frame: {
    statusBarColor: 'qz-component-screenNavigation-fill-primary',
    backgroundColor: 'qz-color-surface-subtle',
  },
  props: ({ route: { params }, navigation }) => ({
    watchlistReorderCohortSlug: params?.watchlistReorderCohortSlug,
    navigateToAddToWatchlist: () => navigation.navigate(Route.Watchlist_AddToWatchlistL2, params),
    navigateBack: () => navigation.goBack(),
    setNavigationOptions: navigation.setOptions.bind(navigation),
  }),
});

const Add = fullScreen(Route.Watchlist_AddToWatchlistL2, {
  // `popTo` returns to the watchlist if it is open below this screen. Otherwise, the watchlist
  // replaces this screen.
  props: ({ route: { params }, navigation }) => ({
    navigateToManageWatchlist: () => navigation.popTo(Route.Watchlist_ManageWatchlistL2, params),
  }),
});

/**
 * `initialRouteName` decides only the first state of the stack. Changing it later doesn't move the
 * user to another screen.
 */
function ManageWatchlistNavigator({
  initialRouteName,
  ...cohort
}: Omit<ManageWatchlistParams, 'initialRoute'> & { initialRouteName: string }) {
  const { headerSecondary } = useHeaderStyles();
  return (
    <Navigator initialRouteName={initialRouteName} screenOptions={useFlowHeader()}>
      <Screen
        name={Route.Watchlist_ManageWatchlistL2}
        component={Manage}
        initialParams={cohort}
        options={{ headerTitle: 'Watchlist', headerStyle: headerSecondary }}
      />
      <Screen name={Route.Watchlist_AddToWatchlistL2} component={Add} initialParams={cohort} />
    </Navigator>
  );
}

export function ManageWatchlistScreen({
  route: { params },
}: ScreenProps<Route.HomeStack_ManageWatchlist>) {
  // Without params, the flow starts at the list and `cohort` is empty. If `initialRoute` names the
  // add screen, that screen starts alone in the stack, with no list below it.
  const { initialRoute = Route.Watchlist_ManageWatchlistL2, ...cohort } = params ?? {};
  return <ManageWatchlistNavigator initialRouteName={initialRoute} {...cohort} />;
}
