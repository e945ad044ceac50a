import { messaging } from '~/platform/messaging/messaging';
import { guard } from './guard';

/**
 * Tells the messaging service that the app was opened, so that it can show messages that wait for
 * this.
 */
export const trackLaunch = (): void =>
  void guard('error in braze trackLaunch', () => messaging.logCustomEvent('Application Opened'));
