/*
 * Runs the Trellis insurance flow in a modal: an offer, a loading step, the quotes and a web page.
 * The offer and loading steps share one set of props and move forward by replacing themselves, so
 * finished steps don't pile up in the stack. The modal's params seed each screen except the
 * quotes, which get theirs from the step before.
 */
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { USER_JOURNEY_STEPS } from '~/models/journey/USER_JOURNEY_STEPS';
import { TrellisHeaderCloseButton } from '~/screens/insurance/flow/TrellisHeaderCloseButton';
import type { TrellisParams, TrellisQuotesParams } from '~/screens/insurance/TrellisParams';
import { useMarkUserJourneyFunnelEntry } from '~/state/dismissibles/useMarkUserJourneyFunnelEntry';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { withBackButton } from '../withBackButton';
import { usePartnerHeader } from '../offers/usePartnerHeader';

const { Navigator, Screen } = createStackNavigator();

/**
 * Serves both steps, so either can go to loading or straight to quotes.
 */
const stepProps = ({
  route,
  navigation,
}: ScreenProps<Route.Trellis_Offer | Route.Trellis_Loading>) => ({
  ...route.params,
  setNavigationOptions: navigation.setOptions.bind(navigation),
  navigateTo: {
    // Replaces the current page instead of adding one, so going back can't return to a step that
    // is already done. From the offer, the stack holds just the loading page afterwards.
    loading: (params: TrellisParams) => navigation.replace(Route.Trellis_Loading, params),
    quotes: (params: TrellisQuotesParams) => navigation.replace(Route.Trellis_Quotes, params),
  },
});

const Offer = fullScreen(Route.Trellis_Offer, { props: stepProps });
const Loading = fullScreen(Route.Trellis_Loading, { props: stepProps });
/**
 * Uses the params exactly as navigateTo.quotes passed them, since this screen has no initial
 * params.
 */
const Quotes = fullScreen(Route.Trellis_Quotes, { props: ({ route }) => route.params });
const Webview = fullScreen(Route.Trellis_TrellisWebview);

/**
 * Swipe gestures are turned off for every page here, so the user leaves through the header or the
 * page's own controls.
 */
export function TrellisNavigator({ route: { params } }: ScreenProps<Route.AppModal_Trellis>) {
  useMarkUserJourneyFunnelEntry(USER_JOURNEY_STEPS.partnerOffers);
  return (
    <Navigator screenOptions={{ ...usePartnerHeader(), gestureEnabled: false }}>
      <Screen name={Route.Trellis_Offer} component={Offer} initialParams={params} />
      <Screen name={Route.Trellis_Loading} component={Loading} initialParams={params} />
      <Screen
        name={Route.Trellis_Quotes}
        component={Quotes}
        options={{
          // Reads returnHomeOnClose from the modal's params, because the quotes page's own params
          // come from the previous step. It is undefined if the modal was opened without params.
          headerRight: () => (
            <TrellisHeaderCloseButton returnHomeOnClose={params?.returnHomeOnClose} />
          ),
        }}
      />
      <Screen
        name={Route.Trellis_TrellisWebview}
        component={Webview}
        initialParams={params}
        options={withBackButton}
      />
    </Navigator>
  );
}
