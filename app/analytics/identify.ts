/*
 * Passes a user's id, and the traits each service needs, to the analytics services. The
 * asynchronous calls are started without waiting, and `guard` keeps a failure in one from stopping
 * the others. The messaging service takes the most steps, because it must first be asked which
 * user it already has.
 */
import { DISABLE_ANALYTICS } from '~/config/flags';
import { attribution } from '~/platform/attribution/attribution';
import { crashReports } from '~/platform/crashReports/crashReports';
import { messaging } from '~/platform/messaging/messaging';
import { monitoring } from '~/platform/monitoring/monitoring';
import { logger } from '~/utilities/logger/logger';
import * as firebase from './firebase';
import { getNames } from './getNames';
import { guard } from './guard';
import { identifyNoDeviceId } from './identifyNoDeviceId';
import { getSegmentClient } from './segment/getSegmentClient';

/**
 * Missing, null and empty values are skipped, so they do not erase what a service already has.
 */
export interface Identity {
  name?: string | null;
  email?: string | null;
  /** Proves the user's identity to the messaging service. No other service receives it. */
  brazeWebToken?: string | null;
}

/**
 * Must match the service's message exactly, or a device without a user would log an error.
 */
const NO_USER = 'User ID not found.';

async function getMessagingUserId(): Promise<string | null> {
  try {
    return await messaging.getUserId();
  } catch (error) {
    const message = error instanceof Error ? error.message : String(error);
    if (message !== NO_USER) logger.error('Error getting Braze user ID', { error });
    // After any failure the user counts as unknown, so `identifyToMessaging` sets the user again.
    return null;
  }
}

async function identifyToMessaging(userId: string, identity: Identity): Promise<void> {
  const { name, email, brazeWebToken } = identity;
  // For the user who is already set, only the signature is renewed.
  if ((await getMessagingUserId()) !== userId) {
    messaging.changeUser(userId, brazeWebToken ?? undefined);
  } else if (brazeWebToken) {
    messaging.setSdkAuthenticationSignature(brazeWebToken);
  }
  if (email) messaging.setEmail(email);
  if (!name) return;
  const { firstName, lastName } = getNames(name);
  messaging.setFirstName(firstName);
  if (lastName) messaging.setLastName(lastName);
}

/** Sends the user's identity to all analytics services. */
export function identify(user: string | number, identity: Identity = {}): void {
  if (DISABLE_ANALYTICS) {
    logger.info('Analytics is disabled, skipping identify');
    return;
  }
  // The messaging service's id is compared as text, so the number 7 must become `'7'`.
  const userId = String(user);
  crashReports.setUser(userId);
  monitoring.setUser(userId);
  void guard('error in braze identify', () => identifyToMessaging(userId, identity));
  void guard('Singular setCustomUserId error', () => {
    attribution.setCustomUserId(userId);
    attribution.setDeviceCustomUserId(userId);
  });
  // Leaves out `brazeWebToken`, because these traits go to other services.
  const traits = {
    ...(identity.name && { name: identity.name }),
    ...(identity.email && { email: identity.email }),
  };
  getSegmentClient().identify(userId, traits);
  void identifyNoDeviceId(userId);
  void guard('Firebase identify event error', () => firebase.identify(userId, traits));
}
