import { Route } from '~/navigation/helpers/Route';
import type { FendWellParams } from '~/screens/protection/FendWellMain';
import type * as Sheets from '~/screens/protection/sheets';
import type { TrellisParams, TrellisQuotesParams } from '~/screens/insurance/TrellisParams';
import type { QueryParams } from '~/utilities/links/QueryParams';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

/** Tells a partner where the user came from. */
interface Tracked {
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
    [Route.AppModal_Arbor]: (Tracked & { openStraightToWebview?: boolean }) | undefined;
    [Route.Arbor_Information]: undefined;
    [Route.Arbor_Webview]: Tracked | undefined;
    [Route.AppModal_TrellisOfferIntro]: Tracked | undefined;
    [Route.AppModal_Trellis]: TrellisParams | undefined;
    [Route.Trellis_Offer]: TrellisParams | undefined;
    [Route.Trellis_Loading]: TrellisParams | undefined;
    [Route.Trellis_Quotes]: TrellisQuotesParams;
    [Route.Trellis_TrellisWebview]: TrellisParams | undefined;
    [Route.AppModal_Insurify]: Tracked | undefined;
    [Route.Insurify_Intro]: Tracked | undefined;
    [Route.Insurify_Webview]: Tracked | undefined;
    [Route.AppModal_FendWell]: FendWellParams | undefined;
    [Route.AppModal_FendWellDisable]: ParamsFrom<typeof Sheets.DisableModal>;
    [Route.AppModal_FendWellDisableWithPending]: ParamsFrom<typeof Sheets.DisableModalWithPending>;
    [Route.AppModal_FendWellEnable]: ParamsFrom<typeof Sheets.EnableModal>;
    [Route.AppModal_FendWellInfo]: ParamsFrom<typeof Sheets.InfoModal>;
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
  [Route.MortgageRefinance_RefiQualified]: async () =>
    (await import('~/screens/offers/mortgage/refiResults')).RefiQualified,
  [Route.MortgageRefinance_RefiUnqualified]: async () =>
    (await import('~/screens/offers/mortgage/refiResults')).RefiUnqualified,
  [Route.AppModal_Arbor]: async () => (await import('../offers/ArborNavigator')).ArborNavigator,
  [Route.Arbor_Information]: async () =>
    (await import('~/screens/offers/energy/ArborInformationScreen')).ArborInformationScreen,
  [Route.Arbor_Webview]: async () =>
    (await import('~/screens/offers/energy/ArborWebviewScreen')).ArborWebviewScreen,
  [Route.AppModal_TrellisOfferIntro]: async () =>
    (await import('~/screens/insurance/offer/TrellisOfferIntroScreen')).TrellisOfferIntroScreen,
  [Route.AppModal_Trellis]: async () =>
    (await import('../offers/TrellisNavigator')).TrellisNavigator,
  [Route.Trellis_Offer]: async () =>
    (await import('~/screens/insurance/flow/TrellisOfferScreen')).TrellisOfferScreen,
  [Route.Trellis_Loading]: async () =>
    (await import('~/screens/insurance/flow/TrellisLoadingScreen')).TrellisLoadingScreen,
  [Route.Trellis_Quotes]: async () =>
    (await import('~/screens/insurance/quotes/TrellisQuotesScreen')).TrellisQuotesScreen,
  [Route.Trellis_TrellisWebview]: async () =>
    (await import('~/screens/insurance/flow/TrellisWebviewScreen')).TrellisWebviewScreen,
  [Route.AppModal_Insurify]: async () =>
    (await import('../offers/InsurifyNavigator')).InsurifyNavigator,
  [Route.Insurify_Intro]: async () =>
    (await import('~/screens/insurance/insurify/InsurifyIntroScreenUI')).InsurifyIntroScreenUI,
  [Route.Insurify_Webview]: async () =>
    (await import('~/screens/insurance/insurify/InsurifyWebviewScreen')).InsurifyWebviewScreen,
  [Route.AppModal_FendWell]: async () =>
    (await import('~/screens/protection/FendWellMain')).FendWellMain,
  [Route.AppModal_FendWellDisable]: async () =>
    (await import('~/screens/protection/sheets')).DisableModal,
  [Route.AppModal_FendWellDisableWithPending]: async () =>
    (await import('~/screens/protection/sheets')).DisableModalWithPending,
  [Route.AppModal_FendWellEnable]: async () =>
    (await import('~/screens/protection/sheets')).EnableModal,
  [Route.AppModal_FendWellInfo]: async () =>
    (await import('~/screens/protection/sheets')).InfoModal,
} satisfies ScreenLoaders;
