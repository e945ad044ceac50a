import { BUILD_VARIABLES } from '~/config/buildVariables';
import { DISABLE_ANALYTICS } from '~/config/flags';
import { attribution } from '~/platform/attribution/attribution';

/** Starts the SDK that finds out which ad campaign a user came from. */
export function initializeSingular(): void {
  if (DISABLE_ANALYTICS) return;
  attribution.start({
    apiKey: BUILD_VARIABLES.SINGULAR_API_KEY ?? '',
    secret: BUILD_VARIABLES.SINGULAR_API_SECRET ?? '',
    skAdNetworkEnabled: true,
    limitDataSharing: false,
    onDeviceMeasurement: { enabled: true, timeoutInterval: 5 },
    facebookAppId: BUILD_VARIABLES.FACEBOOK_APP_ID ?? '',
  });
}
