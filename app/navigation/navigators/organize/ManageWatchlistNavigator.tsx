/*
 * Runs the watchlist flow as a small stack of two screens, one to manage the list and one to add
 * to it. Either can be the first, depending on the route params, and each passes its params on
 * when it opens the other, so the experiment cohort is not lost on the way.
 */
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useHeaderStyles } from '../useHeaderStyles';
import { useFlowHeader } from './useFlowHeader';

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
  // Where the flow began here, the watchlist takes this screen's place.
  props: ({ route: { params }, navigation }) => ({
    // If the managing screen is already below, `popTo` returns to it instead of stacking a second
    // copy.
    navigateToManageWatchlist: () => navigation.popTo(Route.Watchlist_ManageWatchlistL2, params),
  }),
});

export function ManageWatchlistNavigator({
  route: { params },
}: ScreenProps<Route.HomeStack_ManageWatchlist>) {
  // Separates the starting route from the rest, which both screens receive as initial params.
  // Without params the flow starts at the managing screen with an empty cohort.
  const { initialRoute = Route.Watchlist_ManageWatchlistL2, ...cohort } = params ?? {};
  const { headerSecondary } = useHeaderStyles();
  return (
    <Navigator initialRouteName={initialRoute} screenOptions={useFlowHeader()}>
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
