import { messaging } from '~/platform/messaging/messaging';
import { guard } from './guard';

/**
 * Tells the messaging service that the app was opened, because this triggers some of its messages.
 */
export const trackLaunch = (): void =>
  void guard('error in braze trackLaunch', () => messaging.logCustomEvent('Application Opened'));
