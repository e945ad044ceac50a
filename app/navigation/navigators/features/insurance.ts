/*
 * Covers the routes of two insurance offers: the module augmentation types what each route
 * receives, and the `insurance` map says how to import its component. `AppModal_Trellis` and
 * `AppModal_Insurify` load navigators, while the other routes load single screens. Each import
 * sits inside an async function, so the map itself does not pull the screens in.
 */
import { Route } from '~/navigation/helpers/Route';
import type { TrellisParams, TrellisQuotesParams } from '~/screens/insurance/TrellisParams';
import type { QueryParams } from '~/utilities/links/QueryParams';
import type { ScreenLoaders } from '../screenTypes';

/** Campaign parameters for the partner company's page, such as `utm_source`. */
interface Tracked {
  /**
   * Both a missing key and an explicit undefined are accepted, so a caller can forward an optional
   * value without checking it first.
   */
  queryParams?: QueryParams | undefined;
}

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.AppModal_TrellisOfferIntro]: Tracked | undefined;
    [Route.AppModal_Trellis]: TrellisParams | undefined;
    [Route.Trellis_Offer]: TrellisParams | undefined;
    [Route.Trellis_Loading]: TrellisParams | undefined;
    /**
     * Unlike its neighbours, this route has no `undefined` in its type, so the quotes parameters
     * must be supplied.
     */
    [Route.Trellis_Quotes]: TrellisQuotesParams;
    [Route.Trellis_TrellisWebview]: TrellisParams | undefined;
    [Route.AppModal_Insurify]: Tracked | undefined;
    [Route.Insurify_Intro]: Tracked | undefined;
    [Route.Insurify_Webview]: Tracked | undefined;
  }
}

export const insurance = {
  [Route.AppModal_TrellisOfferIntro]: async () =>
    (await import('~/screens/insurance/offer/TrellisOfferIntroScreen')).TrellisOfferIntroScreen,
  // The modal loads a navigator, and the `Trellis_` routes below keep loaders of their own.
  [Route.AppModal_Trellis]: async () =>
    (await import('../insurance/TrellisNavigator')).TrellisNavigator,
  [Route.Trellis_Offer]: async () =>
    (await import('~/screens/insurance/flow/TrellisOfferScreen')).TrellisOfferScreen,
  [Route.Trellis_Loading]: async () =>
    (await import('~/screens/insurance/flow/TrellisLoadingScreen')).TrellisLoadingScreen,
  [Route.Trellis_Quotes]: async () =>
    (await import('~/screens/insurance/quotes/TrellisQuotesScreen')).TrellisQuotesScreen,
  [Route.Trellis_TrellisWebview]: async () =>
    (await import('~/screens/insurance/flow/TrellisWebviewScreen')).TrellisWebviewScreen,
  [Route.AppModal_Insurify]: async () =>
    (await import('../insurance/InsurifyNavigator')).InsurifyNavigator,
  [Route.Insurify_Intro]: async () =>
    (await import('~/screens/insurance/insurify/InsurifyIntroScreenUI')).InsurifyIntroScreenUI,
  [Route.Insurify_Webview]: async () =>
    (await import('~/screens/insurance/insurify/InsurifyWebviewScreen')).InsurifyWebviewScreen,
} satisfies ScreenLoaders;
