/*
 * Registers the subscription cancellation screens with the app's navigation, in two halves keyed
 * by the same `Route` members. The module augmentation is the compile-time half and says which
 * params a route takes. The `cancellation` map is the run-time half: an async function per route,
 * which imports the screen's module when called and resolves to the component in it. Both halves
 * cover the same routes, so a new screen needs an entry in each. The param types come in through
 * `import type`, which leaves no import at run time, so loading this map doesn't load a screen.
 */
import type { Charged } from '~/models/cancellation/savings';
import type * as Cancel from '~/navigation/helpers/cancellation/cancellationParams';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenLoaders } from '../screenTypes';

/**
 * Merges these keys into the existing `RouteParams` interface instead of replacing it. The path
 * has to resolve to the module that declares the interface, or the keys would not reach it.
 * Declaring one of the keys again elsewhere with a different type is a compile error.
 */
declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.AppModal_CancelSubscription]: Cancel.ModalParams;
    [Route.AppModal_ResetServicePasswordSheet]: { onContinue: () => void };
    [Route.CancelSubscription_AlreadyCancelled]: Cancel.AlreadyCancelledParams;
    /**
     * Same type as for `CancelSubscription_Form`, so one route's params can be handed to the other
     * unchanged.
     */
    [Route.CancelSubscription_ChooseType]: Cancel.FormParams;
    [Route.CancelSubscription_DeviceAssistedCancellation]: Cancel.DeviceAssistedParams;
    [Route.CancelSubscription_Form]: Cancel.FormParams;
    /**
     * The id is a number here, but an optional string for `CancelSubscription_ProvideInfo`, so it
     * can't be passed between the two without a conversion.
     */
    [Route.CancelSubscription_HandleMFA]: { subscriptionId: number };
    [Route.CancelSubscription_Intro]: Cancel.FlowParams;
    [Route.CancelSubscription_IntroPlanetFitness]: Cancel.FlowParams;
    [Route.CancelSubscription_LetsCancelTogether]: Cancel.FlowParams;
    /**
     * The explicit `undefined` lets a caller pass on a name it may not have, even under compiler
     * settings that tell an undefined property from an absent one.
     */
    [Route.CancelSubscription_LetterUserResponseNo]: { serviceName?: string | undefined };
    [Route.CancelSubscription_LetterUserResponseYes]: {
      serviceName?: string | undefined;
      /**
       * Required, unlike the name: the caller must already hold the whole `Charged` object, not
       * just its id.
       */
      subscription: Charged;
    };
    [Route.CancelSubscription_NotCancellable]: Cancel.NotCancellableParams;
    [Route.CancelSubscription_ProvideInfo]: { subscriptionId?: string | undefined };
    [Route.CancelSubscription_Search]: Cancel.SearchParams;
    [Route.CancelSubscription_SelfOnlineInstructions]: Cancel.Ids;
    [Route.CancelSubscription_ServiceSearch]: Cancel.ServiceSearchParams;
    [Route.CancelSubscription_Success]: Cancel.SuccessParams;
  }
}

/**
 * `satisfies` checks the map against `ScreenLoaders` but keeps its exact type, so the compiler
 * still knows which routes are in it and which component each one loads. A `: ScreenLoaders`
 * annotation would lose that.
 */
export const cancellation = {
  // Resolves to a navigator, not to a single screen.
  [Route.AppModal_CancelSubscription]: async () =>
    (await import('../cancellation/CancelSubscriptionNavigator')).CancelSubscriptionNavigator,
  [Route.AppModal_ResetServicePasswordSheet]: async () =>
    (await import('~/screens/cancellation/device/ResetServicePasswordSheet'))
      .ResetServicePasswordSheet,
  [Route.CancelSubscription_AlreadyCancelled]: async () =>
    (await import('~/screens/cancellation/device/CancelSubscriptionAlreadyCancelled'))
      .CancelSubscriptionAlreadyCancelled,
  [Route.CancelSubscription_ChooseType]: async () =>
    (await import('~/screens/cancellation/search/CancelSubscriptionChooseType'))
      .CancelSubscriptionChooseType,
  [Route.CancelSubscription_DeviceAssistedCancellation]: async () =>
    (await import('~/screens/cancellation/device/CancelSubscriptionDeviceAssistedCancellation'))
      .CancelSubscriptionDeviceAssistedCancellation,
  [Route.CancelSubscription_Form]: async () =>
    (await import('~/screens/cancellation/request/CancelSubscriptionForm')).CancelSubscriptionForm,
  [Route.CancelSubscription_HandleMFA]: async () =>
    (await import('~/screens/cancellation/request/CancelSubscriptionHandleMFA'))
      .CancelSubscriptionHandleMFA,
  [Route.CancelSubscription_Intro]: async () =>
    (await import('~/screens/cancellation/intro/CancelSubscriptionIntro')).CancelSubscriptionIntro,
  [Route.CancelSubscription_IntroPlanetFitness]: async () =>
    (await import('~/screens/cancellation/intro/CancelSubscriptionIntroPlanetFitness'))
      .CancelSubscriptionIntroPlanetFitness,
  [Route.CancelSubscription_LetsCancelTogether]: async () =>
    (await import('~/screens/cancellation/yourself/CancelSubscriptionLetsCancelTogether'))
      .CancelSubscriptionLetsCancelTogether,
  [Route.CancelSubscription_LetterUserResponseNo]: async () =>
    (await import('~/screens/cancellation/letter/CancelSubscriptionLetterUserResponseNo'))
      .CancelSubscriptionLetterUserResponseNo,
  [Route.CancelSubscription_LetterUserResponseYes]: async () =>
    (await import('~/screens/cancellation/letter/CancelSubscriptionLetterUserResponseYes'))
      .CancelSubscriptionLetterUserResponseYes,
  [Route.CancelSubscription_NotCancellable]: async () =>
    (await import('~/screens/cancellation/yourself/NotCancellable')).NotCancellable,
  [Route.CancelSubscription_ProvideInfo]: async () =>
    (await import('~/screens/cancellation/request/CancelSubscriptionProvideInfo'))
      .CancelSubscriptionProvideInfo,
  [Route.CancelSubscription_Search]: async () =>
    (await import('~/screens/cancellation/search/CancelSubscriptionSearch'))
      .CancelSubscriptionSearch,
  [Route.CancelSubscription_SelfOnlineInstructions]: async () =>
    (await import('~/screens/cancellation/yourself/CancelSubscriptionSelfOnlineInstructions'))
      .CancelSubscriptionSelfOnlineInstructions,
  [Route.CancelSubscription_ServiceSearch]: async () =>
    (await import('~/screens/cancellation/search/CancelSubscriptionServiceSearch'))
      .CancelSubscriptionServiceSearch,
  [Route.CancelSubscription_Success]: async () =>
    (await import('~/screens/cancellation/success/CancelSubscriptionSuccessScreen'))
      .CancelSubscriptionSuccessScreen,
} satisfies ScreenLoaders;
