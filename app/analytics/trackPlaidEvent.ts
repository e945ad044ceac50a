/*
 * Sends events through trackEvent, with the properties that getPlaidEventProps makes from the
 * caller's own.
 */
import type { AnalyticsProperties } from './AnalyticsProperties';
import { getPlaidEventProps } from './getPlaidEventProps';
import { trackEvent } from './trackEvent';

export const trackPlaidEvent = (eventName: string, properties?: AnalyticsProperties): void =>
  trackEvent(eventName, getPlaidEventProps(properties));
