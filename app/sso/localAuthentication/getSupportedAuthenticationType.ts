import { getCurrentEnrollment } from './getCurrentEnrollment';
import {
  getRawSupportedAuthenticationTypes,
  type BiometricKind,
} from './getRawSupportedAuthenticationTypes';

export type SupportedAuthenticationType = 'Passcode' | 'Biometrics' | 'Face ID' | 'Fingerprint';

const NAMES: Record<BiometricKind, SupportedAuthenticationType | null> = {
  IRIS: 'Face ID',
  FACIAL_RECOGNITION: 'Face ID',
  FINGERPRINT: 'Fingerprint',
  UNKNOWN: null,
};

/**
 * Returns the name of the device's unlock method, as shown to the user. Returns null if the device
 * has no method that the app supports.
 */
export async function getSupportedAuthenticationType(): Promise<SupportedAuthenticationType | null> {
  const enrollment = await getCurrentEnrollment();
  if (enrollment === 'SECRET') return 'Passcode';
  if (enrollment !== 'BIOMETRIC') return null;
  const [kind, ...others] = await getRawSupportedAuthenticationTypes();
  if (!kind) return null;
  return others.length ? 'Biometrics' : NAMES[kind];
}
