import { recordOfferEvent } from './recordOfferEvent';

interface OfferEvent {
  type: 'impression' | 'click';
  /** The name of the place where the offer was shown. */
  position: string;
  serviceId?: string;
  serviceName?: string;
  serviceOfferId?: string;
  serviceOfferName?: string;
  index?: number;
  link?: string;
}

/** Records an offer event in the service, which also forwards it to analytics. Ignores errors. */
export function trackOfferEvent({ index, link, ...offer }: OfferEvent): void {
  recordOfferEvent({
    ...offer,
    source: 'mobile-android',
    offerPosition: index ?? null,
    destination: link ?? null,
    sendToAnalytics: true,
  }).catch(() => {});
}
