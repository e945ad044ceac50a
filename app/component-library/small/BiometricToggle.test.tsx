/*
 * Checks what `BiometricToggle` reports and shows on devices with and without biometric unlocking.
 * The route, the store, the analytics and the device query are mocked, so the tests see only the
 * component's own calls.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { trackEvent } from '~/analytics/trackEvent';
import { toggleTouchId } from '~/sso/localAuthentication/toggleTouchId';
import { useSupportedAuthenticationType } from '~/sso/localAuthentication/useSupportedAuthenticationType';
import { BiometricToggle } from './BiometricToggle';

jest.mock('@react-navigation/native', () => ({ useRoute: () => ({ name: 'SignUp' }) }));
jest.mock('~/analytics/trackEvent', () => ({ trackEvent: jest.fn() }));
jest.mock('~/sso/localAuthentication/toggleTouchId', () => ({ toggleTouchId: jest.fn() }));
jest.mock('~/sso/localAuthentication/useSupportedAuthenticationType', () => ({
  useSupportedAuthenticationType: jest.fn(),
}));
// The store always says that unlocking is off, even after the default was applied. The switch
// therefore starts off, and a press asks for `true`.
jest.mock('~/state/store/useRedux', () => ({ useRedux: () => false }));

// Clears the recorded calls but keeps the mocked implementations. Without this, calls from the
// first test would break the checks in the second one that count calls.
beforeEach(() => jest.clearAllMocks());

test('biometric unlocking has its default value until the user presses the switch', async () => {
  // One object serves all renders, because the component's effect depends on its identity. A new
  // object in each render could run the effect again and change the last recorded call.
  const supported = { fetching: false, authType: 'Face ID' } as const;
  jest.mocked(useSupportedAuthenticationType).mockReturnValue(supported);
  await render(<BiometricToggle enabledByDefault />);
  expect(toggleTouchId).toHaveBeenLastCalledWith(true, 'SignUp', 'default-value');
  expect(trackEvent).toHaveBeenLastCalledWith('Biometrics toggle viewed', { page: 'SignUp' });
  await fireEvent.press(screen.getByRole('switch', { name: 'Use Face ID' }));
  expect(toggleTouchId).toHaveBeenLastCalledWith(true, 'SignUp', 'user_toggle');
});

test('if a device does not support biometric unlocking, the setting is turned off and has no switch', async () => {
  const supported = { fetching: false, authType: null } as const;
  jest.mocked(useSupportedAuthenticationType).mockReturnValue(supported);
  await render(<BiometricToggle enabledByDefault />);
  // Compares the whole list of calls, which also proves that `enabledByDefault` was never applied
  // on the unsupported device.
  expect(jest.mocked(toggleTouchId).mock.calls).toEqual([[false, 'SignUp', 'not_supported']]);
  expect(trackEvent).not.toHaveBeenCalled();
  expect(screen.toJSON()).toBeNull();
});
