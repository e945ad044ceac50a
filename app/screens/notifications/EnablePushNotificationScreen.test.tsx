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

test('"Not now" closes, and the question is not asked again soon', async () => {
  const before = Date.now();
  const { unmount } = await open();
  expect(screen.getByText('We noticed an unusually large transaction.')).toBeTruthy();
  await fireEvent.press(screen.getByRole('button', { name: 'Not now' }));
  await unmount();
  expect(onClose).toHaveBeenCalledTimes(1);
  const { lastSeenEnablePushNotificationModal } = getStore().getState().session;
  expect(lastSeenEnablePushNotificationModal).toBeGreaterThanOrEqual(before);
});

test('who leaves it by another way than its buttons has closed it too', async () => {
  const { unmount } = await open();
  expect(onClose).not.toHaveBeenCalled();
  await unmount();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test.each(['granted', 'denied'] as const)('the answer "%s" closes the question', async (answer) => {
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
});
