/*
 * Hosts the cancellation flow as a modal stack whose first screen depends on how it was opened: to
 * provide information, to search, or for one given subscription. It waits for an experiment's
 * answer, turns it into an on/off cohort and hands that to several steps through their initial
 * parameters. The shared header offers back and close, hides back where it has nowhere to lead,
 * and tracks the use of both. The screens and their moves come from `cancellationScreens`.
 */
import { trackEvent } from '~/analytics/trackEvent';
import {
  AppModalCloseButton_Deprecated,
  HeaderArrow,
  OverlayHost,
  useTheme,
} from '~/component-library';
import { useVariantInTime } from '~/experiments/useVariantInTime';
import { useQuery } from '~/graphql/useQuery';
import { getCancelSubscriptionIntroRoute } from '~/models/cancellation/getCancelSubscriptionIntroRoute';
import { USER_JOURNEY_STEPS } from '~/models/journey/USER_JOURNEY_STEPS';
import type { ModalParams } from '~/navigation/helpers/cancellation/cancellationParams';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { CancelSubscriptionOnboardingContext } from '~/screens/cancellation/CancelSubscriptionOnboardingContext';
import { useMarkUserJourneyFunnelEntry } from '~/state/dismissibles/useMarkUserJourneyFunnelEntry';
import { createStackNavigator } from '../createStackNavigator';
import { useBareHeader } from '../useBareHeader';
import { baseHeader, useHeaderStyles } from '../useHeaderStyles';
import * as screens from './cancellationScreens';
import { CancelSubscriptionNavigatorCohortsDocument } from './CancelSubscriptionNavigatorCohorts.generated';

const { Navigator, Screen } = createStackNavigator();

/**
 * No arrow on these, whatever their parameters. `NotCancellable` isn't listed because it depends
 * on `enableBackNavigation`, which its own `options` check. The type is `string[]` so that
 * `includes` accepts any route name.
 */
const ENDS: string[] = [
  Route.CancelSubscription_Success,
  Route.CancelSubscription_AlreadyCancelled,
];

/**
 * Only the exact slug means on; null, undefined and any other slug give `off`.
 */
const sanitizeDeviceAssistedCancellationsCohort = (slug: string | null | undefined) =>
  slug === 'device-assisted-cancellations_on' ? 'on' : 'off';

/**
 * The two modes without a subscription object must be handled first: that narrows `params` to the
 * type that has `subscription`. For it, the choice of the first step is left to
 * `getCancelSubscriptionIntroRoute`.
 */
function getInitialRoute(params: ModalParams) {
  if (params.mode === 'provideInfo') return Route.CancelSubscription_ProvideInfo;
  if (params.mode === 'search') return Route.CancelSubscription_Search;
  const { subscription } = params;
  return getCancelSubscriptionIntroRoute({ subscription, service: subscription.service });
}

export function CancelSubscriptionNavigator({
  route: { params },
}: ScreenProps<Route.AppModal_CancelSubscription>) {
  useMarkUserJourneyFunnelEntry(USER_JOURNEY_STEPS.cancelSubscriptions);
  const { color } = useTheme();
  const header = useBareHeader();
  const { headerSurfaceSubtle } = useHeaderStyles();
  // This and the other hooks must stay above the early return below, because React needs the same
  // hooks in the same order on each render.
  const [state] = useQuery({ query: CancelSubscriptionNavigatorCohortsDocument });
  const answer = state.data?.viewer?.deviceAssistedCancellation.slug;
  const { slug, fetching } = useVariantInTime('device-assisted-cancellations', answer, state);
  // Hides the flow only during the first request. Later requests do not set `fetching`, so they
  // can't remove a form that the user is filling in.
  if (fetching) return null;

  const { conversionScreen, returnHomeOnClose = false, isOnboarding = false } = params;
  const sanitizedCohorts = {
    sanitizedDeviceAssistedCancellationsCohort: sanitizeDeviceAssistedCancellationsCohort(slug),
  } as const;
  const subscription = params.mode === 'default' ? params.subscription : undefined;
  // Initial parameters shared by several steps. React Navigation merges them with those given to
  // `navigate`, and the latter win, so a step opened with another `subscriptionId` uses that one.
  // In the modes without a subscription the id is undefined here.
  const start = { subscriptionId: subscription?._id, sanitizedCohorts, conversionScreen };
  const initialRoute: string = getInitialRoute(params);
  const subtle = { headerStyle: headerSurfaceSubtle };
  // A header style needs a real colour, so the theme resolves the token here; the screen gets the
  // token itself.
  const pink = { ...baseHeader, backgroundColor: color(screens.PINK) };

  // Options of a single screen win over `screenOptions`. `NotCancellable` uses this: with
  // `enableBackNavigation: false` it replaces `headerLeft` by one that shows nothing, and
  // otherwise its empty object keeps the shared arrow.
  return (
    <CancelSubscriptionOnboardingContext value={isOnboarding}>
      <OverlayHost>
        <Navigator
          initialRouteName={initialRoute}
          screenOptions={({ route: { name: routeName }, navigation }) => ({
            ...header,
            // The first screen has nothing below it in this stack; the close button is the way out
            // there.
            headerLeft: () =>
              routeName === initialRoute || ENDS.includes(routeName) ? null : (
                <HeaderArrow
                  onPress={() => {
                    // `routeName` was captured when the header was built, so the event names the
                    // screen the user left, although it is sent after `goBack`.
                    navigation.goBack();
                    trackEvent('Cancellation Tapped Back', { routeName });
                  }}
                />
              ),
            headerRight: () => (
              <AppModalCloseButton_Deprecated
                routeName={Route.AppModal_CancelSubscription}
                returnHomeOnClose={returnHomeOnClose}
                onClose={() => trackEvent('Cancellation Tapped X', { routeName })}
              />
            ),
          })}
        >
          <Screen
            name={Route.CancelSubscription_Intro}
            component={screens.Intro}
            initialParams={start}
            options={subtle}
          />
          <Screen
            name={Route.CancelSubscription_IntroPlanetFitness}
            component={screens.IntroPlanetFitness}
            initialParams={start}
            options={{ headerStyle: pink }}
          />
          <Screen
            name={Route.CancelSubscription_ServiceSearch}
            component={screens.ServiceSearch}
            initialParams={{ subscription, sanitizedCohorts }}
          />
          <Screen name={Route.CancelSubscription_ChooseType} component={screens.ChooseType} />
          <Screen
            name={Route.CancelSubscription_AlreadyCancelled}
            component={screens.AlreadyCancelled}
          />
          <Screen
            name={Route.CancelSubscription_NotCancellable}
            component={screens.NotCancellable}
            initialParams={start}
            options={({ route }) =>
              route.params.enableBackNavigation === false ? { headerLeft: () => null } : {}
            }
          />
          <Screen name={Route.CancelSubscription_Form} component={screens.Form} />
          <Screen
            name={Route.CancelSubscription_SelfOnlineInstructions}
            component={screens.Instructions}
            initialParams={start}
            options={subtle}
          />
          <Screen
            name={Route.CancelSubscription_DeviceAssistedCancellation}
            component={screens.DeviceAssisted}
            options={({ route }) => ({
              headerTitle: `Cancel ${route.params.displayName}`,
              headerTitleAlign: 'center',
            })}
          />
          <Screen
            name={Route.CancelSubscription_LetsCancelTogether}
            component={screens.LetsCancelTogether}
            initialParams={start}
            options={subtle}
          />
          <Screen name={Route.CancelSubscription_Success} component={screens.Success} />
          <Screen
            name={Route.CancelSubscription_ProvideInfo}
            component={screens.ProvideInfo}
            initialParams={{
              subscriptionId: params.mode === 'provideInfo' ? params.subscriptionId : undefined,
            }}
          />
          <Screen
            name={Route.CancelSubscription_Search}
            component={screens.Search}
            initialParams={{ sanitizedCohorts, conversionScreen }}
          />
          <Screen name={Route.CancelSubscription_HandleMFA} component={screens.HandleMFA} />
        </Navigator>
      </OverlayHost>
    </CancelSubscriptionOnboardingContext>
  );
}
