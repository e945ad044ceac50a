/*
 * Sends an event with an amount of money to the analytics services that getEventConfiguration
 * selects for its name. The calls to Braze, Singular and Firebase are started without waiting, so
 * the caller gets no result from them.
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

export function trackRevenueEvent(
  eventName: string,
  amount: number,
  currency = 'USD',
  properties: AnalyticsProperties = {},
): void {
  // Runs before the DISABLE_ANALYTICS check, so monitoring records the action even when no
  // analytics service receives the event.
  monitoring.addAction(eventName);
  if (ANALYTICS_LOG_ENABLED) {
    const eventProps = redact(properties);
    logger.info('__TRACK_REVENUE_EVENT__', { eventName, amount, currency, eventProps });
  }
  if (DISABLE_ANALYTICS) return;

  const sinks = getEventConfiguration(eventName);
  if (sinks.braze) {
    // The amount and currency come after the spread, so they replace properties of the same name.
    void guard('error in braze event log', () =>
      messaging.logCustomEvent(eventName, { ...properties, amount, currency }),
    );
  }
  if (sinks.singular) {
    void guard('error in Singular customRevenue event', () =>
      attribution.customRevenue(eventName, currency, amount),
    );
  }
  if (sinks.segment) getSegmentClient().track(eventName, properties);
  if (sinks.firebase) {
    void guard('error in firebase track', () => firebase.track(eventName, properties));
  }
}
