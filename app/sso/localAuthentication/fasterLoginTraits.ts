import type { Enrollment } from './getCurrentEnrollment';
import type { BiometricKind } from './getRawSupportedAuthenticationTypes';

export interface FasterLoginTraits {
  loginFasterEnabled: 'Biometrics' | 'Remember Me' | 'Not Enabled';
  biometricsMethodAvailable: (BiometricKind | 'NONE')[];
  biometricsMethodEnrolled: Enrollment;
}

/**
 * The traits that were last sent. `current` is replaced when the user signs out, so comparing it
 * shows whether the user has changed.
 */
export const fasterLoginTraits: { current: { lastSent: FasterLoginTraits | null } } = {
  current: { lastSent: null },
};
