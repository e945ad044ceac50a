/*
 * Sets up the routes for partner offers, the advertiser disclosure, the mortgage refinance flow
 * and the energy offer. Each of the two flows has a modal route that loads a navigator, plus
 * routes for its screens. The refinance routes carry no parameters, while the energy modal and
 * webview accept optional campaign parameters.
 */
import { Route } from '~/navigation/helpers/Route';
import type { QueryParams } from '~/utilities/links/QueryParams';
import type { ScreenLoaders } from '../screenTypes';

/** Campaign parameters for the partner company's page, such as `utm_source`. */
interface Tracked {
  /**
   * The interface is local to this module and does not merge with the `Tracked` in `insurance.ts`,
   * so a change to one leaves the other as it was.
   */
  queryParams?: QueryParams | undefined;
}

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.AppModal_AdvertiserDisclosure]: undefined;
    [Route.AppModal_PartnershipOffers]: undefined;
    [Route.AppModal_KTVRefiType]: undefined;
    [Route.MortgageRefinance_RefiType]: undefined;
    [Route.MortgageRefinance_MortgageRate]: undefined;
    [Route.MortgageRefinance_RefiQualified]: undefined;
    [Route.MortgageRefinance_RefiUnqualified]: undefined;
    /**
     * The flag exists on the modal route only. `Arbor_Webview` declares the campaign parameters
     * alone.
     */
    [Route.AppModal_Arbor]: (Tracked & { openStraightToWebview?: boolean }) | undefined;
    [Route.Arbor_Information]: undefined;
    [Route.Arbor_Webview]: Tracked | undefined;
  }
}

export const offers = {
  [Route.AppModal_AdvertiserDisclosure]: async () =>
    (await import('~/screens/offers/AdvertiserDisclosureSheet')).AdvertiserDisclosureSheet,
  [Route.AppModal_PartnershipOffers]: async () =>
    (await import('~/screens/offers/partnerships/PartnershipOffersScreen')).PartnershipOffersScreen,
  [Route.AppModal_KTVRefiType]: async () =>
    (await import('../offers/MortgageRefinanceNavigator')).MortgageRefinanceNavigator,
  [Route.MortgageRefinance_RefiType]: async () =>
    (await import('~/screens/offers/mortgage/RefiType')).RefiType,
  [Route.MortgageRefinance_MortgageRate]: async () =>
    (await import('~/screens/offers/mortgage/MortgageRate')).MortgageRate,
  // Both refinance results are exports of `refiResults`, so loading one outcome loads the other
  // too.
  [Route.MortgageRefinance_RefiQualified]: async () =>
    (await import('~/screens/offers/mortgage/refiResults')).RefiQualified,
  [Route.MortgageRefinance_RefiUnqualified]: async () =>
    (await import('~/screens/offers/mortgage/refiResults')).RefiUnqualified,
  [Route.AppModal_Arbor]: async () => (await import('../offers/ArborNavigator')).ArborNavigator,
  [Route.Arbor_Information]: async () =>
    (await import('~/screens/offers/energy/ArborInformationScreen')).ArborInformationScreen,
  [Route.Arbor_Webview]: async () =>
    (await import('~/screens/offers/energy/ArborWebviewScreen')).ArborWebviewScreen,
} satisfies ScreenLoaders;
