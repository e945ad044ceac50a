import type { Enrollment } from './getCurrentEnrollment';
import type { BiometricKind } from './getRawSupportedAuthenticationTypes';

export interface FasterLoginTraits {
  loginFasterEnabled: 'Biometrics' | 'Remember Me' | 'Not Enabled';
  biometricsMethodAvailable: (BiometricKind | 'NONE')[];
  biometricsMethodEnrolled: Enrollment;
}

/**
 * The user's unlock settings, as last sent to analytics. Signing out replaces `current`, so that
 * settings of the former user are no longer sent.
 */
export const fasterLoginTraits: { current: { lastSent: FasterLoginTraits | null } } = {
  current: { lastSent: null },
};
