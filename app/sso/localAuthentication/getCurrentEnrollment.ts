/*
 * Translates the platform's enrolled level into the app's own names, and turns a failed query into
 * "UNKNOWN".
 */
import { localAuthentication } from '~/platform/localAuthentication/localAuthentication';
import type { EnrolledLevel } from '~/platform/localAuthentication/types';
import { trackPlatformError } from './trackPlatformError';

export type Enrollment = 'NONE' | 'SECRET' | 'BIOMETRIC' | 'UNKNOWN';

/**
 * Weak and strong biometrics count as the same enrollment.
 */
const ENROLLMENTS: Record<EnrolledLevel, Enrollment> = {
  none: 'NONE',
  secret: 'SECRET',
  biometricWeak: 'BIOMETRIC',
  biometricStrong: 'BIOMETRIC',
  unknown: 'UNKNOWN',
};

/** Returns which unlock method the user has set up on the device. Never fails. */
export async function getCurrentEnrollment(): Promise<Enrollment> {
  try {
    // The fallback covers a level that the platform reports but the table lacks.
    return ENROLLMENTS[await localAuthentication.getEnrolledLevel()] ?? 'UNKNOWN';
  } catch (error) {
    trackPlatformError('getEnrolledLevel', error);
    return 'UNKNOWN';
  }
}
