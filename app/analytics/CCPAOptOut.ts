import { attribution } from '~/platform/attribution/attribution';

/**
 * Stops ad attribution for a user who opted out of data sharing, as the privacy law CCPA allows.
 */
export function CCPAOptOut(): void {
  attribution.limitDataSharing(true);
  attribution.stopAllTracking();
}
