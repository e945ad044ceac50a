import { appAnalytics } from '~/platform/appAnalytics/appAnalytics';
import { attribution } from '~/platform/attribution/attribution';
import { crashReports } from '~/platform/crashReports/crashReports';
import { messaging } from '~/platform/messaging/messaging';
import { monitoring } from '~/platform/monitoring/monitoring';
import { resetFallbackAnonymousId } from './getAnonymousId';
import { getSegmentClient } from './segment/getSegmentClient';

/**
 * Makes the analytics services forget the user's id after a logout, so that later events are
 * anonymous.
 */
export function forgetUser(): void {
  crashReports.setUser(null);
  monitoring.setUser(null);
  messaging.forgetUser();
  attribution.unsetCustomUserId();
  void appAnalytics.setUserId(null);
  getSegmentClient().forgetUser();
  resetFallbackAnonymousId();
}
