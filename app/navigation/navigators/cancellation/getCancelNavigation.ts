/*
 * Gives the cancellation flow its own set of navigation functions, all built on the one navigation
 * object that is passed in. The intro function first asks a model helper which route fits the
 * subscription and service, then builds the parameters which that route takes. The others go to a
 * fixed route. Steps open through `navigate`, while final pages go through `endOn`.
 */
import { getCancelSubscriptionIntroRoute } from '~/models/cancellation/getCancelSubscriptionIntroRoute';
import type { CancelNavigation } from '~/navigation/helpers/cancellation/cancellationParams';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';

/**
 * Takes `navigate` first and the cancellation's data later, so it can be used without building the
 * whole `CancelNavigation` object.
 */
export const navigateToCancelIntro =
  (navigate: AppNavigation['navigate']): CancelNavigation['navigateToCancelIntro'] =>
  ({ service, subscription, sanitizedCohorts, conversionScreen }) => {
    const route = getCancelSubscriptionIntroRoute({ subscription, service });
    // Either object may be missing. Its ID is then undefined, and the opened page has to cope with
    // that.
    const ids = { subscriptionId: subscription?._id, serviceId: service?._id };
    switch (route) {
      // The search page gets the whole subscription instead of the two IDs.
      case Route.CancelSubscription_ServiceSearch:
        return navigate(route, { subscription, sanitizedCohorts });
      case Route.CancelSubscription_SelfOnlineInstructions:
        return navigate(route, ids);
      case Route.CancelSubscription_NotCancellable:
        return navigate(route, { ...ids, type: 'unsupportedSubscriptionOrService' });
      // Handles each route without a case above. Only this branch passes on `conversionScreen`, so
      // a new case that needs it has to add it.
      default:
        return navigate(route, { ...ids, sanitizedCohorts, conversionScreen });
    }
  };

export function getCancelNavigation(navigation: AppNavigation): CancelNavigation {
  const { navigate } = navigation;
  // A final page removes all earlier steps, so that the back button can't return to a form that was
  // sent.
  const endOn = (name: Route, params: object) => navigation.reset({ routes: [{ name, params }] });
  return {
    navigateToCancelIntro: navigateToCancelIntro(navigate),
    navigateToCancelSubscriptionAlreadyCancelled: (params) =>
      endOn(Route.CancelSubscription_AlreadyCancelled, params),
    navigateToCancelSubscriptionChooseType: (params) =>
      navigate(Route.CancelSubscription_ChooseType, params),
    navigateToCancelSubscriptionDeviceAssistedCancellation: (params) =>
      navigate(Route.CancelSubscription_DeviceAssistedCancellation, params),
    navigateToCancelSubscriptionForm: (params) => navigate(Route.CancelSubscription_Form, params),
    navigateToCancelSubscriptionHandleMFA: (params) =>
      navigate(Route.CancelSubscription_HandleMFA, params),
    // Only an explicit `false` removes the earlier steps. If `enableBackNavigation` is undefined,
    // the page opens with `navigate` and the user can still go back.
    navigateToCancelSubscriptionNotCancellable: (params) =>
      params.enableBackNavigation === false
        ? endOn(Route.CancelSubscription_NotCancellable, params)
        : navigate(Route.CancelSubscription_NotCancellable, params),
    navigateToCancelSubscriptionSelfOnlineInstructions: (params) =>
      navigate(Route.CancelSubscription_SelfOnlineInstructions, params),
    navigateToCancelSubscriptionServiceSearch: (params) =>
      navigate(Route.CancelSubscription_ServiceSearch, params),
    navigateToCancelSubscriptionSuccess: (params) =>
      endOn(Route.CancelSubscription_Success, params),
    goBack: () => navigation.goBack(),
  };
}
