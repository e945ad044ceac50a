/*
 * Tests the logout hook with mocks for the alert, the deletion of the credentials and the end of
 * the session. No alert appears: `press` takes the buttons that the hook passed to `showAlert` and
 * calls the handler of one of them.
 */
import { renderHook } from '@testing-library/react-native';
import { showAlert } from '~/navigation/helpers/showAlert';
import { logOut } from '~/state/slices/session/logOut';
import { resetWidgetKeychains } from './keychain';
import { useLogout } from './useLogout';

jest.mock('~/navigation/helpers/showAlert', () => ({ showAlert: jest.fn() }));
jest.mock('~/state/slices/session/logOut', () => ({ logOut: jest.fn() }));
jest.mock('./keychain', () => ({ resetWidgetKeychains: jest.fn() }));

// Forgets earlier calls, so that the first recorded alert is the one from the current test.
beforeEach(() => jest.clearAllMocks());

async function press(text: string, onCancel = jest.fn()) {
  const { result } = await renderHook(() => useLogout({ onCancel }));
  result.current.onPressLogout();
  const alert = jest.mocked(showAlert).mock.calls[0]?.[0];
  expect(alert?.canClose).toBe(false);
  // Waits for the handler, because it calls `logOut` only after the deletion has settled.
  await alert?.buttons?.find((button) => button.text === text)?.onPress?.();
  return onCancel;
}

test.each([
  [
    'logging out deletes the stored credentials before it ends the session',
    () => Promise.resolve(),
  ],
  [
    'logging out ends the session even if the stored credentials cannot be deleted',
    () => Promise.reject(new Error('Broken')),
  ],
])('steps of a logout: %s', async (_, reset) => {
  jest.mocked(resetWidgetKeychains).mockImplementation(() => {
    expect(logOut).not.toHaveBeenCalled();
    return reset();
  });
  await press('Log Out');
  expect(logOut).toHaveBeenCalledTimes(1);
});

test('“Cancel” in the logout alert does not log the user out', async () => {
  expect(await press('Cancel')).toHaveBeenCalledTimes(1);
  expect(logOut).not.toHaveBeenCalled();
});
