import * as Kit from 'expo-local-authentication';
import type { AuthenticationType, EnrolledLevel, LocalAuthentication } from './types';

const LEVELS: Partial<Record<Kit.SecurityLevel, EnrolledLevel>> = {
  [Kit.SecurityLevel.NONE]: 'none',
  [Kit.SecurityLevel.SECRET]: 'secret',
  [Kit.SecurityLevel.BIOMETRIC_WEAK]: 'biometricWeak',
  [Kit.SecurityLevel.BIOMETRIC_STRONG]: 'biometricStrong',
};

const TYPES: Partial<Record<Kit.AuthenticationType, AuthenticationType>> = {
  [Kit.AuthenticationType.FINGERPRINT]: 'fingerprint',
  [Kit.AuthenticationType.FACIAL_RECOGNITION]: 'facialRecognition',
  [Kit.AuthenticationType.IRIS]: 'iris',
};

export const localAuthentication: LocalAuthentication = {
  getEnrolledLevel: async () => LEVELS[await Kit.getEnrolledLevelAsync()] ?? 'unknown',
  getSupportedTypes: async () =>
    (await Kit.supportedAuthenticationTypesAsync()).map((type) => TYPES[type] ?? 'unknown'),
  authenticate: ({ promptMessage, allowDeviceCredential = true, requireConfirmation = false }) =>
    Kit.authenticateAsync({
      promptMessage,
      disableDeviceFallback: !allowDeviceCredential,
      requireConfirmation,
    }),
};
