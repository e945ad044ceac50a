import type { Enrollment } from './getCurrentEnrollment';
import type { BiometricKind } from './getRawSupportedAuthenticationTypes';

export interface FasterLoginTraits {
  loginFasterEnabled: 'Biometrics' | 'Remember Me' | 'Not Enabled';
  biometricsMethodAvailable: (BiometricKind | 'NONE')[];
  biometricsMethodEnrolled: Enrollment;
}

/** The traits last sent, and the object itself as the mark of one user's time on the device. */
export const fasterLoginTraits: { current: { lastSent: FasterLoginTraits | null } } = {
  current: { lastSent: null },
};
