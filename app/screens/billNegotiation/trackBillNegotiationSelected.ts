/*
 * Tracks which service was selected and on which screen. A missing service is still reported, as
 * 'unknown' and neither negotiable nor cancellable.
 */
import { trackEvent } from '~/analytics/trackEvent';

interface Selection {
  /**
   * An empty text for negotiable counts as not negotiable.
   */
  service: { name: string; negotiable?: string | null; cancellable?: boolean } | null | undefined;
  screenName: string;
}

export const trackBillNegotiationSelected = ({ service, screenName }: Selection): void =>
  trackEvent('Bill Negotiation Selected', {
    is_negotiable: Boolean(service?.negotiable),
    is_cancellable: service?.cancellable ?? false,
    service_name: service?.name ?? 'unknown',
    screen_name: screenName,
  });
