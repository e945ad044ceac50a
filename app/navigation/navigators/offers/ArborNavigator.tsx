/*
 * Shows the partner offer in a modal stack with an information page and a web page.
 * `openStraightToWebview` skips the first page. Opening the modal records the user's entry into
 * the partner offers, and closing it marks the protection data as stale.
 */
import { useEffect } from 'react';
import { AppModalCloseButton_Deprecated } from '~/component-library';
import { markStale } from '~/graphql/markStale';
import { USER_JOURNEY_STEPS } from '~/models/journey/USER_JOURNEY_STEPS';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useMarkUserJourneyFunnelEntry } from '~/state/dismissibles/useMarkUserJourneyFunnelEntry';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { usePartnerHeader } from './usePartnerHeader';

const { Navigator, Screen } = createStackNavigator();

const Information = fullScreen(Route.Arbor_Information, {
  props: ({ navigation }) => ({ onContinue: () => navigation.navigate(Route.Arbor_Webview) }),
});

const Webview = fullScreen(Route.Arbor_Webview, {
  // `onContinue` passes no params, but the web page still gets `queryParams`, because the
  // navigator sets them as initial params of this screen.
  props: ({ route, navigation }) => ({
    queryParams: route.params?.queryParams,
    setNavigationOptions: navigation.setOptions.bind(navigation),
  }),
});

/**
 * The button takes the modal's route name instead of a callback, so no hook is needed and one
 * function serves all renders.
 */
const headerRight = () => <AppModalCloseButton_Deprecated routeName={Route.AppModal_Arbor} />;

export function ArborNavigator({ route: { params } }: ScreenProps<Route.AppModal_Arbor>) {
  useMarkUserJourneyFunnelEntry(USER_JOURNEY_STEPS.partnerOffers);
  // Reloads the data of the protection page when this modal closes. That page shows whether the
  // user has enrolled with the energy company Arbor.
  useEffect(() => () => markStale('protection'), []);
  // `headerRight` has to follow the spread: the partner header sets it to a function that returns
  // null, which would otherwise hide the close button.
  return (
    <Navigator
      initialRouteName={
        params?.openStraightToWebview === true ? Route.Arbor_Webview : Route.Arbor_Information
      }
      screenOptions={{ ...usePartnerHeader(), headerRight }}
    >
      <Screen name={Route.Arbor_Information} component={Information} />
      <Screen
        name={Route.Arbor_Webview}
        component={Webview}
        initialParams={{ queryParams: params?.queryParams }}
      />
    </Navigator>
  );
}
