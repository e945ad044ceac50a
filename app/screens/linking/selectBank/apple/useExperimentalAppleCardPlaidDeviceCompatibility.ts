import type { AppleCardPlaidCompatibility } from './AppleCardPlaidCompatibility';

const UNSUPPORTED_DEVICE: AppleCardPlaidCompatibility = {
  compatible: false,
  reason: 'unsupported_device',
  alert: true,
};

/**
 * Always reports an unsupported device, because only iPhones can link an Apple Card directly. This
 * app runs on Android and in browsers.
 */
export const useExperimentalAppleCardPlaidDeviceCompatibility = (): AppleCardPlaidCompatibility =>
  UNSUPPORTED_DEVICE;
