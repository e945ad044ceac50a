/*
 * Checks that the page asking for push notifications calls `onClose` exactly once, whether the
 * user declines, goes back or answers the permission request. The tests also read the session in
 * the store, where the time of the last display and the permission status are kept.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { push } from '~/platform/push/push.fake';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { EnablePushNotificationScreen } from './EnablePushNotificationScreen';

const onClose = jest.fn();
const open = (firstName?: string) =>
  renderScreen(() => <EnablePushNotificationScreen firstName={firstName} onClose={onClose} />, {
    route: Route.AppModal_EnablePushNotificationModal,
  });

// `onClose` is shared by all tests, so its calls have to be cleared for the exact counts to hold.
beforeEach(() => jest.clearAllMocks());
afterEach(() => push.reset());

test('after a press on "Not now", the app does not soon ask again for push notifications', async () => {
  // Taken before the page opens, so the check holds whether the time is stored on opening or on
  // the press.
  const before = Date.now();
  const { unmount } = await open();
  expect(screen.getByText('We noticed an unusually large transaction.')).toBeTruthy();
  await fireEvent.press(screen.getByRole('button', { name: 'Not now' }));
  // Closing after the press must not add a second call, so the count is checked only afterwards.
  await unmount();
  expect(onClose).toHaveBeenCalledTimes(1);
  const { lastSeenEnablePushNotificationModal } = getStore().getState().session;
  expect(lastSeenEnablePushNotificationModal).toBeGreaterThanOrEqual(before);
});

test('the page that asks for push notifications also calls `onClose` if the user just goes back', async () => {
  const { unmount } = await open();
  expect(onClose).not.toHaveBeenCalled();
  await unmount();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test.each(['granted', 'denied'] as const)(
  'the page that asks for push notifications closes once the permission is %s',
  async (answer) => {
    push.script({ requestPermission: async () => answer });
    await open('Samira');
    expect(screen.getByText('Hey Samira, we noticed an unusually large transaction.')).toBeTruthy();
    await fireEvent.press(screen.getByRole('button', { name: 'Enable push notifications' }));
    await waitFor(() => expect(onClose).toHaveBeenCalled());
    // Lets pending updates finish, so that a late second call would be counted.
    await act(async () => {});
    expect(onClose).toHaveBeenCalledTimes(1);
    const { pushNotificationStatus } = getStore().getState().session;
    expect(pushNotificationStatus).toBe(
      answer === 'granted' ? 'approved' : 'awaiting-device-permission',
    );
  },
);
