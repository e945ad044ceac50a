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

beforeEach(() => jest.clearAllMocks());
afterEach(() => push.reset());

test('"Not now" closes the page, and the question does not appear again soon', async () => {
  const before = Date.now();
  const { unmount } = await open();
  expect(screen.getByText('We noticed an unusually large transaction.')).toBeTruthy();
  await fireEvent.press(screen.getByRole('button', { name: 'Not now' }));
  await unmount();
  expect(onClose).toHaveBeenCalledTimes(1);
  const { lastSeenEnablePushNotificationModal } = getStore().getState().session;
  expect(lastSeenEnablePushNotificationModal).toBeGreaterThanOrEqual(before);
});

test('leaving the page without using its buttons also calls `onClose`', async () => {
  const { unmount } = await open();
  expect(onClose).not.toHaveBeenCalled();
  await unmount();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test.each(['granted', 'denied'] as const)(
  'the page closes once the permission is %s',
  async (answer) => {
    push.script({ requestPermission: async () => answer });
    await open('Samira');
    expect(screen.getByText('Hey Samira, we noticed an unusually large transaction.')).toBeTruthy();
    await fireEvent.press(screen.getByRole('button', { name: 'Enable push notifications' }));
    await waitFor(() => expect(onClose).toHaveBeenCalled());
    await act(async () => {});
    expect(onClose).toHaveBeenCalledTimes(1);
    const { pushNotificationStatus } = getStore().getState().session;
    expect(pushNotificationStatus).toBe(
      answer === 'granted' ? 'approved' : 'awaiting-device-permission',
    );
  },
);
