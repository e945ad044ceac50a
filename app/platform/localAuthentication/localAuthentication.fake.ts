/*
 * Answers like a device with a strong biometric and a fingerprint reader, on which an unlock
 * succeeds without a prompt.
 */
import { createFake } from '../testing/createFake';
import type { LocalAuthentication } from './types';

export const localAuthentication = createFake<LocalAuthentication>(() => ({
  getEnrolledLevel: async () => 'biometricStrong',
  getSupportedTypes: async () => ['fingerprint'],
  authenticate: async () => ({ success: true }),
}));
