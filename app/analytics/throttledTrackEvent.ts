import type { AnalyticsProperties } from './AnalyticsProperties';
import { trackEvent } from './trackEvent';

const PERIOD_MS = 30_000;

const lastSent = new Map<string, number>();

/** For events that a fault repeats: sends the first of its name and drops the rest of the period. */
export function throttledTrackEvent(eventName: string, eventProps?: AnalyticsProperties): void {
  // Not the time of day, which the user or the network may set back.
  const now = performance.now();
  if (now - (lastSent.get(eventName) ?? Number.NEGATIVE_INFINITY) <= PERIOD_MS) return;
  lastSent.set(eventName, now);
  trackEvent(eventName, eventProps);
}
