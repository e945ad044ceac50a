import type { AnalyticsProperties } from './AnalyticsProperties';
import { trackEvent } from './trackEvent';

const PERIOD_MS = 30_000;

const lastSent = new Map<string, number>();

/**
 * Sends an event at most once in 30 seconds. Use this function for events that a fault could
 * trigger many times in a row.
 */
export function throttledTrackEvent(eventName: string, eventProps?: AnalyticsProperties): void {
  // Does not use `Date.now()`, because no events would be sent for a while if the user set the
  // clock back.
  const now = performance.now();
  if (now - (lastSent.get(eventName) ?? Number.NEGATIVE_INFINITY) <= PERIOD_MS) return;
  lastSent.set(eventName, now);
  trackEvent(eventName, eventProps);
}
