import type { AppleCardPlaidCompatibility } from './AppleCardPlaidCompatibility';

const UNSUPPORTED_DEVICE: AppleCardPlaidCompatibility = {
  compatible: false,
  reason: 'unsupported_device',
  alert: true,
};

/** The card's maker lets only its own phones read it, in the experiment or not. */
export const useExperimentalAppleCardPlaidDeviceCompatibility = (): AppleCardPlaidCompatibility =>
  UNSUPPORTED_DEVICE;
