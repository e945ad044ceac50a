import { DISABLE_ANALYTICS } from '~/config/flags';
import { appAnalytics } from '~/platform/appAnalytics/appAnalytics';
import type { AnalyticsProperties } from './AnalyticsProperties';

/** The only events that this service gets, and what each is worth in dollars. */
const CONVERSION_VALUES = new Map([
  ['Account Link First Time', 15],
  ['Mobile Signup', 7],
]);

const LONGEST_NAME = 39;

const toKitName = (eventName: string): string =>
  eventName
    .trim()
    .replace(/[^A-Za-z0-9]/g, '_')
    .slice(0, LONGEST_NAME);

export async function track(eventName: string, properties: AnalyticsProperties): Promise<void> {
  const worth = CONVERSION_VALUES.get(eventName);
  if (DISABLE_ANALYTICS || worth === undefined) return;
  await appAnalytics.logEvent(toKitName(eventName), {
    ...properties,
    value: properties.conversion_value ?? worth,
    currency: 'USD',
  });
}

/** The traits stay with the services that need them. */
export async function identify(userId: string, _traits: AnalyticsProperties): Promise<void> {
  if (DISABLE_ANALYTICS || !userId) return;
  await appAnalytics.setUserId(userId);
}

/** Screens are no conversions. */
export async function trackScreen(_screenName: string): Promise<void> {}

/** Lets the device itself find out which ad brought the user. The address never leaves it. */
export async function enableOnDeviceMeasurement(email: string): Promise<void> {
  if (DISABLE_ANALYTICS) return;
  await appAnalytics.initiateOnDeviceConversionMeasurement(email).catch(() => {});
}
