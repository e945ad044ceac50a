/*
 * Handles a tap on an offer: records it for analytics, then opens the offer's target. The tracking
 * calls come first, as the link branch returns early and would otherwise skip them.
 */
import type { AnalyticsProperties } from '~/analytics/AnalyticsProperties';
import { trackEvent } from '~/analytics/trackEvent';
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import { trackOfferEvent } from '~/analytics/trackOfferEvent';
import { openModal } from '~/navigation/helpers/openModal';
import type { Route } from '~/navigation/helpers/Route';
import { setEntryPoint } from '~/state/slices/session/setEntryPoint';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { type CreditOffer, getCreditBasedValue, getOfferLink, OFFER_POSITION } from './CreditOffer';

export function openOffer(offer: CreditOffer, creditScore: number, index: number): void {
  const { name, slug, trackingArgs, action } = offer;
  if (name === 'BillNegotiation') {
    trackFunnelStart({
      entryPoint: 'CreditScoreTab',
      feature: 'BillNegotiation',
      extraData: { source: 'Direct' },
    });
  }
  setEntryPoint({ billNegotiation: 'CreditScoreTab' });
  // The tracking arguments depend on the score like the card's texts do. Either the arguments or
  // the chosen value can be null, and the event is then sent without properties.
  const properties =
    trackingArgs && (getCreditBasedValue(trackingArgs, creditScore) as AnalyticsProperties | null);
  trackEvent(`Credit Scores User tapped ${slug} recommendation`, properties ?? undefined);
  trackOfferEvent({
    serviceOfferName: name,
    type: 'click',
    position: OFFER_POSITION,
    index,
    link: getOfferLink(offer),
  });

  // A link leaves the function here, and other actions name a route for a modal. Their `args` are
  // spread last, so they can replace the default `placement`; null adds nothing.
  if (action.__typename === 'CreditOfferActionLink') return void openExternalLink(action.url);
  // The route and its parameters come from the service, so the compiler cannot check that they
  // match.
  const params = { placement: 'credit_reports_offer', ...(action.args as object | null) };
  void openModal(action.name as Route, params as never);
}
