/*
 * Reports a link's `eventName` parameter to analytics, and does nothing if it is missing or empty.
 */
import { trackEvent } from '~/analytics/trackEvent';

export function sendDeeplinkEvent(url: string): void {
  // Keeps later question marks: `/a?eventName=x?y` gives `x?y`.
  const query = url.split('#')[0]?.split('?').slice(1).join('?') ?? '';
  const eventName = new URLSearchParams(query).get('eventName');
  if (eventName) trackEvent('Deeplink Event Triggered', { eventName });
}
