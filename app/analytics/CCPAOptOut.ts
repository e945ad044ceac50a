import { attribution } from '~/platform/attribution/attribution';

/**
 * Stops ad attribution for a user who opted out of data sharing, as the privacy law CCPA allows.
 * Data that is still sent is marked accordingly.
 */
export function CCPAOptOut(): void {
  attribution.limitDataSharing(true);
  attribution.stopAllTracking();
}
