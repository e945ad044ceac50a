/*
 * Distributes an event to monitoring, the log and the analytics services. Monitoring and the log
 * come first and work even if analytics is disabled. After that, `getEventConfiguration` decides
 * by the event's name which services receive it.
 */
import { ANALYTICS_LOG_ENABLED, DISABLE_ANALYTICS } from '~/config/flags';
import { attribution } from '~/platform/attribution/attribution';
import { messaging } from '~/platform/messaging/messaging';
import { monitoring } from '~/platform/monitoring/monitoring';
import { logger } from '~/utilities/logger/logger';
import { redact } from '~/platform/crashReports/redact';
import type { AnalyticsProperties } from './AnalyticsProperties';
import * as firebase from './firebase';
import { getEventConfiguration } from './getEventConfiguration';
import { guard } from './guard';
import { getSegmentClient } from './segment/getSegmentClient';

/** Sends an event to monitoring and to the services that `getEventConfiguration` returns for it. */
export function trackEvent(eventName: string, eventProps: AnalyticsProperties = {}): void {
  // Passes only the name, so the properties don't reach monitoring.
  monitoring.addAction(eventName);
  if (ANALYTICS_LOG_ENABLED) {
    // The properties can contain personal data such as an email address, so they are redacted
    // before they reach the log and its sinks.
    logger.info('__TRACK_EVENT__', { eventName, eventProps: redact(eventProps) });
  }
  if (DISABLE_ANALYTICS) return;

  // `firebase` gets another name here because the imported module already uses it.
  const { braze, singular, segment, firebase: isConversion } = getEventConfiguration(eventName);
  if (braze) {
    // `guard` logs an error under the given text, so a failing service doesn't keep the event from
    // the next ones.
    void guard('error in braze event log', () => messaging.logCustomEvent(eventName, eventProps));
  }
  if (singular) {
    void guard('error in Singular eventWithArgs', () =>
      attribution.eventWithArgs(eventName, eventProps),
    );
  }
  // The first event that gets here creates the shared client if nothing else has done so.
  if (segment) getSegmentClient().track(eventName, eventProps);
  if (isConversion) {
    void guard('error in firebase track', () => firebase.track(eventName, eventProps));
  }
}
