import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo.fake';
import { push } from '~/platform/push/push.fake';
import type { PushPermission } from '~/platform/push/types';
import { setPushNotificationStatus } from '~/state/slices/session/setPushNotificationStatus';
import { getStore } from '~/state/store/getStore';
import { configurePush } from './configurePush';
import {
  minAPILevelForAndroidNotificationOptIn,
  PUSH_NOTIFICATION_REMINDER_DURATION_MS,
  shouldAskForNotificationPermission,
} from './pushEligibility';
import { useRequestPushNotificationPermission } from './requestPushPermission';

const NOW = Date.parse('2027-03-01T12:00:00Z');
const LONG_AGO = NOW - PUSH_NOTIFICATION_REMINDER_DURATION_MS - 1;

afterEach(() => {
  jest.restoreAllMocks();
  push.reset();
  deviceInfo.reset();
});

test.each([
  ['pending', 0, 0, true],
  ['skipped', LONG_AGO, 0, true],
  ['awaiting-device-permission', LONG_AGO, 0, true],
  ['skipped', LONG_AGO + 1, 0, false],
  ['approved', 0, 0, false],
  ['pending', 0, -1, false],
] as const)(
  'the app asks for permission only when due (status %s, last asked at %i, API level offset %i: %s)',
  (status, lastSeen, levels, mayAsk) => {
    jest.spyOn(Date, 'now').mockReturnValue(NOW);
    deviceInfo.script({ apiLevel: minAPILevelForAndroidNotificationOptIn + levels });
    expect(shouldAskForNotificationPermission({ status, lastSeen })).toBe(mayAsk);
  },
);

const open = () =>
  renderHook(() => useRequestPushNotificationPermission(), {
    wrapper: ({ children }) => <Provider store={getStore()}>{children}</Provider>,
  });
const status = () => getStore().getState().session.pushNotificationStatus;
const timesSettingsOpened = () =>
  push.calls.filter(({ method }) => method === 'openNotificationSettings').length;

test('a second refused request opens the system’s settings, and a permission given there counts', async () => {
  let permission: PushPermission = 'blocked';
  push.script({
    requestPermission: async () => permission,
    checkPermission: async () => permission,
  });
  const listen = jest.spyOn(AppState, 'addEventListener');
  setPushNotificationStatus('pending');
  const { result } = await open();

  await act(() => result.current.request());
  expect([status(), timesSettingsOpened()]).toEqual(['awaiting-device-permission', 0]);
  await act(() => result.current.request());
  expect([status(), timesSettingsOpened()]).toEqual(['awaiting-device-permission', 1]);

  permission = 'granted';
  await act(async () => listen.mock.calls.at(-1)![1]('active'));
  await waitFor(() => expect(status()).toBe('approved'));
  await waitFor(() =>
    expect(getStore().getState().session.pushNotificationToken).toBe('test-push-token'),
  );
});

test.each([
  ['granted', 0, 'approved'],
  ['denied', 0, 'pending'],
  // Below the minimum API level, phones need no permission.
  ['denied', -1, 'approved'],
] as const)(
  'at start, the phone’s permission "%s" (API level offset %i) sets the status to "%s"',
  async (permission, levels, expected) => {
    push.script({ checkPermission: async () => permission });
    deviceInfo.script({ apiLevel: minAPILevelForAndroidNotificationOptIn + levels });
    setPushNotificationStatus('pending');
    configurePush();
    await act(async () => {});
    expect(status()).toBe(expected);
  },
);

test('a user who was never asked is not asked on returning to the app', async () => {
  push.script({ checkPermission: async () => 'granted' });
  const listen = jest.spyOn(AppState, 'addEventListener');
  setPushNotificationStatus('pending');
  await open();
  await act(async () => listen.mock.calls.at(-1)![1]('active'));
  expect(status()).toBe('pending');
  expect(push.calls.filter(({ method }) => method === 'requestPermission')).toEqual([]);
});

test('a user who allows notifications can continue before the push token has arrived', async () => {
  push.script({
    requestPermission: async () => 'granted',
    getDevicePushToken: () => new Promise(() => {}),
  });
  setPushNotificationStatus('pending');
  const { result } = await open();
  await act(() => result.current.request());
  expect(status()).toBe('approved');
});
