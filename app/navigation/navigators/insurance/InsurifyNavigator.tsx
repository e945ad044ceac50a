/*
 * Runs the Insurify offer in a modal with two steps, an intro page and a web page. The modal's
 * params go to the intro, which passes the query parameters on when the user continues. Opening
 * the modal also records the entry into the partner offers journey.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { AppModalCloseButton_Deprecated } from '~/component-library';
import { USER_JOURNEY_STEPS } from '~/models/journey/USER_JOURNEY_STEPS';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useMarkUserJourneyFunnelEntry } from '~/state/dismissibles/useMarkUserJourneyFunnelEntry';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { withBackButton } from '../withBackButton';
import { usePartnerHeader } from '../offers/usePartnerHeader';

const { Navigator, Screen } = createStackNavigator();

/**
 * The params may be missing, in which case the web page opens with queryParams undefined.
 */
const Intro = fullScreen(Route.Insurify_Intro, {
  props: ({ route, navigation }) => ({
    // Screens in a stack don't share params, so the query parameters must be handed over
    // explicitly here.
    navigateToWebview: () =>
      navigation.navigate(Route.Insurify_Webview, { queryParams: route.params?.queryParams }),
  }),
});

/**
 * Spreading missing params gives an empty object, so the page still gets valid props.
 */
const Webview = fullScreen(Route.Insurify_Webview, { props: ({ route }) => ({ ...route.params }) });

/**
 * Closes the whole modal, not just the page, and records the dismissal. It is set on the intro
 * only; the web page uses the back button options instead.
 */
const closeButton = () => (
  <AppModalCloseButton_Deprecated
    routeName={Route.AppModal_Insurify}
    onClose={() =>
      trackEvent('InsuranceAffiliateDisclosureLink Dismissed', { partner_name: 'insurify' })
    }
  />
);

export function InsurifyNavigator({ route }: ScreenProps<Route.AppModal_Insurify>) {
  useMarkUserJourneyFunnelEntry(USER_JOURNEY_STEPS.partnerOffers);
  return (
    <Navigator screenOptions={usePartnerHeader()}>
      <Screen
        name={Route.Insurify_Intro}
        component={Intro}
        initialParams={route.params}
        options={{ headerRight: closeButton }}
      />
      <Screen name={Route.Insurify_Webview} component={Webview} options={withBackButton} />
    </Navigator>
  );
}
