/*
 * Reduces the device's enrolled unlock method to a passcode or biometrics, and records in the
 * device state that local authentication version 2 applies. Without a usable method it tracks an
 * event and returns null.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { setLocalAuthenticationState } from '~/state/slices/device/setLocalAuthenticationState';
import { getCurrentEnrollment, type Enrollment } from './getCurrentEnrollment';

export type BiometricType = 'Passcode' | 'Biometrics';

/**
 * "NONE" and "UNKNOWN" have no entry, so both lead to null.
 */
const TYPES: Partial<Record<Enrollment, BiometricType>> = {
  SECRET: 'Passcode',
  BIOMETRIC: 'Biometrics',
};

export async function getBiometricType(): Promise<BiometricType | null> {
  const type = TYPES[await getCurrentEnrollment()];
  if (type) {
    setLocalAuthenticationState({ version: 2, versionDetermined: 'automatically' });
    return type;
  }
  trackEvent('Local Authentication v2 not supported', {
    device_platform: 'android',
    device_model: deviceInfo.modelName,
  });
  return null;
}
