/*
 * Asks the platform for its sensor types and maps them to the app's names. An unfamiliar type is
 * logged and kept as "UNKNOWN", while a failed query gives an empty list.
 */
import { localAuthentication } from '~/platform/localAuthentication/localAuthentication';
import type { AuthenticationType } from '~/platform/localAuthentication/types';
import { logger } from '~/utilities/logger/logger';
import { trackPlatformError } from './trackPlatformError';

export type BiometricKind = 'FINGERPRINT' | 'FACIAL_RECOGNITION' | 'IRIS' | 'UNKNOWN';

/**
 * Partial, so that `toKind` has to handle a type without an entry.
 */
const KINDS: Partial<Record<AuthenticationType, BiometricKind>> = {
  fingerprint: 'FINGERPRINT',
  facialRecognition: 'FACIAL_RECOGNITION',
  iris: 'IRIS',
};

function toKind(type: AuthenticationType): BiometricKind {
  const kind = KINDS[type];
  if (!kind) logger.error('Unknown authentication type encountered in mobile', { type });
  return kind ?? 'UNKNOWN';
}

/**
 * Returns the kinds of biometrics that the device supports, even if the user has not set them up.
 * Never fails.
 */
export async function getRawSupportedAuthenticationTypes(): Promise<BiometricKind[]> {
  try {
    // Keeps one entry per reported type, so a caller can tell from the length whether there are
    // several.
    return (await localAuthentication.getSupportedTypes()).map(toKind);
  } catch (error) {
    trackPlatformError('getSupportedTypes', error);
    return [];
  }
}
