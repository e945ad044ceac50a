import type { AppleCardPlaidCompatibility } from './AppleCardPlaidCompatibility';

const UNSUPPORTED_DEVICE: AppleCardPlaidCompatibility = {
  compatible: false,
  reason: 'unsupported_device',
  alert: true,
};

/**
 * Apple lets only its own phones read an Apple Card. So this device never supports a direct link,
 * whatever the experiment says.
 */
export const useExperimentalAppleCardPlaidDeviceCompatibility = (): AppleCardPlaidCompatibility =>
  UNSUPPORTED_DEVICE;
