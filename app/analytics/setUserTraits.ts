/*
 * Sends a user's id and traits to Segment and Firebase, and the traits alone to the messaging
 * service as one attribute each. Does nothing if analytics is disabled.
 */
import { DISABLE_ANALYTICS } from '~/config/flags';
import { messaging } from '~/platform/messaging/messaging';
import type { AnalyticsProperties } from './AnalyticsProperties';
import * as firebase from './firebase';
import { guard } from './guard';
import { getSegmentClient } from './segment/getSegmentClient';

export function setUserTraits(user: string | number, traits: AnalyticsProperties): void {
  if (DISABLE_ANALYTICS) return;
  const userId = String(user);
  // If one attribute throws, the remaining ones are skipped, but `guard` lets the other services
  // still receive the traits.
  void guard('error in braze setUserTraits', () => {
    for (const [key, value] of Object.entries(traits)) messaging.setCustomUserAttribute(key, value);
  });
  getSegmentClient().setUserTraits(userId, traits);
  void guard('error in firebase setUserTraits', () => firebase.identify(userId, traits));
}
