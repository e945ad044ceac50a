import { messaging } from '~/platform/messaging/messaging';
import { guard } from './guard';

/**
 * Tells the messaging service that the app was opened, because some of its messages appear only
 * then.
 */
export const trackLaunch = (): void =>
  void guard('error in braze trackLaunch', () => messaging.logCustomEvent('Application Opened'));
