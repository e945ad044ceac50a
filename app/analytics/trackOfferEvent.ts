import { recordOfferEvent } from './recordOfferEvent';

interface OfferEvent {
  type: 'impression' | 'click';
  /** Names the place where the offer stood. */
  position: string;
  serviceId?: string;
  serviceName?: string;
  serviceOfferId?: string;
  serviceOfferName?: string;
  index?: number;
  link?: string;
}

/** Recorded on the server, which also tells analytics. Nobody waits for it. */
export function trackOfferEvent({ index, link, ...offer }: OfferEvent): void {
  recordOfferEvent({
    ...offer,
    source: 'mobile-android',
    offerPosition: index ?? null,
    destination: link ?? null,
    sendToAnalytics: true,
  }).catch(() => {});
}
