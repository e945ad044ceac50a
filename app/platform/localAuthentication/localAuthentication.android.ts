import * as Kit from 'expo-local-authentication';
import { AppState } from 'react-native';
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

/** Asked while the app is out of sight, the kit shows nothing and never answers. */
function waitUntilVisible(): Promise<void> {
  // At launch the state may not be known yet; nobody announces that it was active all along.
  if (AppState.currentState !== 'background' && AppState.currentState !== 'inactive')
    return Promise.resolve();
  return new Promise((resolve) => {
    const listener = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      listener.remove();
      resolve();
    });
  });
}

export const localAuthentication: LocalAuthentication = {
  getEnrolledLevel: async () => LEVELS[await Kit.getEnrolledLevelAsync()] ?? 'unknown',
  getSupportedTypes: async () =>
    (await Kit.supportedAuthenticationTypesAsync()).map((type) => TYPES[type] ?? 'unknown'),
  async authenticate({ promptMessage, allowDeviceCredential = true, requireConfirmation = false }) {
    await waitUntilVisible();
    return Kit.authenticateAsync({
      promptMessage,
      disableDeviceFallback: !allowDeviceCredential,
      requireConfirmation,
    });
  },
};
