import { getWwwUrl } from '~/config/getWwwUrl';
import { DEVICE_ASSISTED_CANCELLATIONS_TRIAL_SERVICE_SLUG } from '~/models/cancellation/names';
import builtInScripts from './builtInScripts.json';

// Cancellations do not use the built-in scripts, because an old version may click the wrong thing.
// They load the current script from the API.

export const SUPPORTED_SERVICES = [DEVICE_ASSISTED_CANCELLATIONS_TRIAL_SERVICE_SLUG] as const;

const SERVICE_APP_CONFIG = {
  'peacock-tv': {
    get startUri() {
      return getWwwUrl('stream/start');
    },
    loginSuccessUrlFragments: ['browser-not-supported', 'profiles', 'watch', 'upgrade-now'],
  },
};

export const isSupportedService = (slug: string): slug is (typeof SUPPORTED_SERVICES)[number] =>
  SUPPORTED_SERVICES.some((supported) => supported === slug);

export const getDeviceAssistedCancellationConfig = (slug: string) =>
  isSupportedService(slug) ? SERVICE_APP_CONFIG[slug] : null;

export const getDeviceAssistedCancellationScript = (slug: string): string | null =>
  isSupportedService(slug) ? builtInScripts[slug] : null;
