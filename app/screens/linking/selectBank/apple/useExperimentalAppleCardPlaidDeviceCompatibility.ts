import type { AppleCardPlaidCompatibility } from './AppleCardPlaidCompatibility';

const UNSUPPORTED_DEVICE: AppleCardPlaidCompatibility = {
  compatible: false,
  reason: 'unsupported_device',
  alert: true,
};

/** Never allows a direct link, because Apple lets only its own phones read an Apple Card. */
export const useExperimentalAppleCardPlaidDeviceCompatibility = (): AppleCardPlaidCompatibility =>
  UNSUPPORTED_DEVICE;
