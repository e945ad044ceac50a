import * as Kit from 'expo-local-authentication';
import { AppState } from 'react-native';
import { whenVisible } from '~/utilities/timing/whenVisible';
import { ignoreAfterLogout } from '../ignoreAfterLogout';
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

/** The device's PIN page reports its result within this time after the user returns to the app. */
const ANSWER_MS = 1_000;

/**
 * Cancels a stuck unlock after the user returns to the app, so that they can try again. An unlock
 * gets stuck if the app goes to the background before the prompt appears.
 */
function giveUpOnReturn(): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const listener = AppState.addEventListener('change', (state) => {
    clearTimeout(timer);
    if (state === 'active') timer = setTimeout(() => void Kit.cancelAuthenticate(), ANSWER_MS);
  });
  return () => {
    clearTimeout(timer);
    listener.remove();
  };
}

export const localAuthentication = ignoreAfterLogout<LocalAuthentication>({
  getEnrolledLevel: async () => LEVELS[await Kit.getEnrolledLevelAsync()] ?? 'unknown',
  getSupportedTypes: async () =>
    (await Kit.supportedAuthenticationTypesAsync()).map((type) => TYPES[type] ?? 'unknown'),
  async authenticate({ promptMessage, allowDeviceCredential = true, requireConfirmation = false }) {
    // Waits until the app is visible. In the background, `authenticateAsync` shows no prompt, and
    // its promise never resolves.
    await new Promise<void>((resolve) => void whenVisible(resolve));
    const stopWatching = giveUpOnReturn();
    return Kit.authenticateAsync({
      promptMessage,
      disableDeviceFallback: !allowDeviceCredential,
      requireConfirmation,
    }).finally(stopWatching);
  },
});
