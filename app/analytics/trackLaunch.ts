import { messaging } from '~/platform/messaging/messaging';
import { guard } from './guard';

/** Lets the messaging service show what it keeps for a start of the app. */
export const trackLaunch = (): void =>
  void guard('error in braze trackLaunch', () => messaging.logCustomEvent('Application Opened'));
