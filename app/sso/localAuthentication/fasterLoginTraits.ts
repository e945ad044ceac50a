import type { Enrollment } from './getCurrentEnrollment';
import type { BiometricKind } from './getRawSupportedAuthenticationTypes';

export interface FasterLoginTraits {
  loginFasterEnabled: 'Biometrics' | 'Remember Me' | 'Not Enabled';
  biometricsMethodAvailable: (BiometricKind | 'NONE')[];
  biometricsMethodEnrolled: Enrollment;
}

/**
 * The unlock settings that were last sent to analytics. Signing out replaces the object in
 * `current`. A report that has already begun then notices that its user has left.
 */
export const fasterLoginTraits: { current: { lastSent: FasterLoginTraits | null } } = {
  current: { lastSent: null },
};
