/*
 * Checks when the app may ask for permission to send notifications, and how the phone's answer
 * reaches the session state. Fakes replace the phone's push service and device information, and
 * each test scripts their answers. Tests that read the push status from the store set it first, so
 * they do not depend on what an earlier test left there.
 */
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
/**
 * One millisecond longer than the waiting time. `LONG_AGO + 1` is exactly three weeks ago, which
 * is still too recent.
 */
const LONG_AGO = NOW - PUSH_NOTIFICATION_REMINDER_DURATION_MS - 1;

afterEach(() => {
  jest.restoreAllMocks();
  push.reset();
  deviceInfo.reset();
});

// The third column is added to the minimum API level: 0 gives 33, and -1 gives 32, where there is
// no permission to ask for. A `lastSeen` of 0 stands for a user who was never asked, and lies far
// more than three weeks before `NOW`.
test.each([
  ['pending', 0, 0, true],
  ['skipped', LONG_AGO, 0, true],
  ['awaiting-device-permission', LONG_AGO, 0, true],
  ['skipped', LONG_AGO + 1, 0, false],
  ['approved', 0, 0, false],
  ['pending', 0, -1, false],
] as const)(
  'the app asks to allow notifications unless they are on or were recently refused (%s, case %#)',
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

test('a second refusal of notifications opens the phone’s settings, where the user can allow them', async () => {
  // Both scripted functions read this variable when they are called, so changing it later acts
  // like the user changing the phone's settings.
  let permission: PushPermission = 'blocked';
  push.script({
    requestPermission: async () => permission,
    checkPermission: async () => permission,
  });
  // Must come before `open`, so that the spy records the listener that the hook registers.
  const listen = jest.spyOn(AppState, 'addEventListener');
  setPushNotificationStatus('pending');
  const { result } = await open();

  await act(() => result.current.request());
  // The phone gives the same answer to both requests. Only the status left by the first one makes
  // the second open the settings.
  expect([status(), timesSettingsOpened()]).toEqual(['awaiting-device-permission', 0]);
  await act(() => result.current.request());
  expect([status(), timesSettingsOpened()]).toEqual(['awaiting-device-permission', 1]);

  permission = 'granted';
  // Calls the newest listener with `active`, as happens when the user comes back from the
  // settings.
  await act(async () => listen.mock.calls.at(-1)![1]('active'));
  await waitFor(() => expect(status()).toBe('approved'));
  // Waits for the token separately, because the status can be approved before the token arrives.
  await waitFor(() =>
    expect(getStore().getState().session.pushNotificationToken).toBe('test-push-token'),
  );
});

test.each([
  ['granted', 0, 'approved'],
  ['denied', 0, 'pending'],
  // Android phones below the minimum API level show notifications without the user's permission.
  ['denied', -1, 'approved'],
] as const)(
  'notifications count as allowed if the phone allows them or needs no permission (%s, case %#)',
  async (permission, levels, expected) => {
    push.script({ checkPermission: async () => permission });
    // With -1 the level is 32, so the scripted `denied` does not matter and the status still
    // becomes approved.
    deviceInfo.script({ apiLevel: minAPILevelForAndroidNotificationOptIn + levels });
    setPushNotificationStatus('pending');
    configurePush();
    // `configurePush` does not return a promise to wait for. This empty step lets its background
    // work finish first.
    await act(async () => {});
    expect(status()).toBe(expected);
  },
);

test('a user who has never been asked to allow notifications is not asked on returning to the app', async () => {
  push.script({ checkPermission: async () => 'granted' });
  const listen = jest.spyOn(AppState, 'addEventListener');
  setPushNotificationStatus('pending');
  await open();
  // The phone already allows notifications here, yet the status must stay `pending`, because the
  // app has not asked yet.
  await act(async () => listen.mock.calls.at(-1)![1]('active'));
  expect(status()).toBe('pending');
  expect(push.calls.filter(({ method }) => method === 'requestPermission')).toEqual([]);
});

test('allowing notifications does not wait for the phone’s push token', async () => {
  push.script({
    requestPermission: async () => 'granted',
    // This promise never settles. If the request waited for the token, the test would hang at
    // `request` and time out.
    getDevicePushToken: () => new Promise(() => {}),
  });
  setPushNotificationStatus('pending');
  const { result } = await open();
  await act(() => result.current.request());
  expect(status()).toBe('approved');
});
