import { DISABLE_ANALYTICS } from '~/config/flags';
import { appAnalytics } from '~/platform/appAnalytics/appAnalytics';
import type { AnalyticsProperties } from './AnalyticsProperties';

/**
 * The only events that Firebase receives, and how much each is worth to the company, in dollars.
 */
const CONVERSION_VALUES = new Map([
  ['Account Link First Time', 15],
  ['Mobile Signup', 7],
]);

const LONGEST_NAME = 39;

const toFirebaseName = (eventName: string): string =>
  eventName
    .trim()
    .replace(/[^A-Za-z0-9]/g, '_')
    .slice(0, LONGEST_NAME);

export async function track(eventName: string, properties: AnalyticsProperties): Promise<void> {
  const worth = CONVERSION_VALUES.get(eventName);
  if (DISABLE_ANALYTICS || worth === undefined) return;
  await appAnalytics.logEvent(toFirebaseName(eventName), {
    ...properties,
    value: properties.conversion_value ?? worth,
    currency: 'USD',
  });
}

/** Sends only the user's id, because Firebase doesn't need the traits. */
export async function identify(userId: string, _traits: AnalyticsProperties): Promise<void> {
  if (DISABLE_ANALYTICS || !userId) return;
  await appAnalytics.setUserId(userId);
}

/** Does nothing, because Firebase receives only a few events and no screen views. */
export async function trackScreen(_screenName: string): Promise<void> {}

/**
 * Lets the device itself match the email address with ad clicks, so that Firebase never receives
 * the address.
 */
export async function enableOnDeviceMeasurement(email: string): Promise<void> {
  if (DISABLE_ANALYTICS) return;
  await appAnalytics.initiateOnDeviceConversionMeasurement(email).catch(() => {});
}
