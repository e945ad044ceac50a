import { attribution } from '~/platform/attribution/attribution';

/** The user's data may not be shared: what is sent from now on says so, then nothing is sent. */
export function CCPAOptOut(): void {
  attribution.limitDataSharing(true);
  attribution.stopAllTracking();
}
