import type { Enrollment } from './getCurrentEnrollment';
import type { BiometricKind } from './getRawSupportedAuthenticationTypes';

export interface FasterLoginTraits {
  loginFasterEnabled: 'Biometrics' | 'Remember Me' | 'Not Enabled';
  biometricsMethodAvailable: (BiometricKind | 'NONE')[];
  biometricsMethodEnrolled: Enrollment;
}

/**
 * The unlock settings that were last sent to analytics. A logout replaces the whole `current`
 * object, so that a running `setFasterLoginTraits` notices the logout.
 */
export const fasterLoginTraits: { current: { lastSent: FasterLoginTraits | null } } = {
  current: { lastSent: null },
};
