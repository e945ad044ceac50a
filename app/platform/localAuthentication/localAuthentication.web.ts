/*
 * Simulates the device's unlock from the `biometrics` settings of the test device. They are read
 * again at each use, so a browser test can change them while an unlock is waiting. Without
 * settings, no level is enrolled and `authenticate` fails with `not_enrolled`.
 */
import { ignoreAfterLogout } from '../ignoreAfterLogout';
import { getTestDevice } from '../testing/testDevice';
import type { AuthenticationResult, LocalAuthentication } from './types';

const biometrics = () => getTestDevice().biometrics ?? {};

const ANSWERS: Record<'accept' | 'reject' | 'cancel', AuthenticationResult> = {
  accept: { success: true },
  reject: { success: false, error: 'authentication_failed' },
  cancel: { success: false, error: 'user_cancel' },
};

// In a browser, the app has no biometric unlock. Only browser tests simulate one, by setting
// `window.testDevice`.
export const localAuthentication = ignoreAfterLogout<LocalAuthentication>({
  getEnrolledLevel: async () => biometrics().level ?? 'none',
  getSupportedTypes: async () => biometrics().types ?? [],
  async authenticate() {
    if ((biometrics().level ?? 'none') === 'none') return { success: false, error: 'not_enrolled' };
    // Checks the setting every 50 ms while it is 'wait'. The promise stays pending until the test
    // chooses another answer.
    for (;;) {
      const answer = biometrics().answer ?? 'accept';
      if (answer !== 'wait') return ANSWERS[answer];
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
  },
});
