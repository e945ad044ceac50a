/*
 * Drives the update checks through a fake `updates` and counts the calls that it records. The code
 * under test remembers when checks started, so tests that need several checks ignore recent ones
 * or move a mocked clock forward. The clock affects only `Date.now`, while `settle` waits in real
 * time.
 */
import { AppState } from 'react-native';
import { setUserTraits } from '~/analytics/setUserTraits';
import { LOGIN_EMAIL_COMPLETE } from '~/api/sessionConstants';
import { BUILD_VARIABLES } from '~/config/buildVariables';
import { changeNetwork } from '~/platform/network/network.fake';
import { updates } from '~/platform/updates/updates.fake';
import { dispatch } from '~/state/store/dispatch';
import { getStore } from '~/state/store/getStore';
import { getCustomOtaMetadata } from './customOta';
import { getOtaInternalState } from './otaInternalState';
import {
  checkAndFetchOtaUpdates,
  initOtaUpdates,
  isUpdateAvailable,
  setOtaUserTraits,
} from './otaUpdates';

jest.mock('~/analytics/setUserTraits');

const settle = () => new Promise((resolve) => setTimeout(resolve, 10));
const countChecks = () => updates.calls.filter(({ method }) => method === 'checkForUpdate').length;

test('the app looks for updates when it opens or comes back online, but not twice within a minute', async () => {
  let now = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  const listen = jest.spyOn(AppState, 'addEventListener');
  updates.script({
    isEnabled: true,
    checkForUpdate: async () => true,
    fetchUpdate: async () => true,
  });

  initOtaUpdates();
  // The second call adds no listeners, because `hasListeners` is already set, and it joins the
  // check that is still running.
  initOtaUpdates();
  await settle();
  expect(listen).toHaveBeenCalledTimes(1);
  expect(countChecks()).toBe(1);
  expect(isUpdateAvailable()).toBe(true);

  // Calls the listener that `initOtaUpdates` registered, as if the user had returned to the app.
  const comeBack = () => listen.mock.calls[0]![1]('active');
  comeBack();
  await settle();
  expect(countChecks()).toBe(1);

  // 61 seconds exceed the limit of 60, so from here on only the network state can prevent a check.
  now += 61_000;
  changeNetwork(false);
  await settle();
  expect(countChecks()).toBe(1);
  // Null means that the phone does not know whether it is online, for example with a VPN. The app
  // must still look for updates.
  changeNetwork(null);
  await settle();
  expect(countChecks()).toBe(2);

  // With this metadata, the app looks for updates whenever the user returns to it, even twice
  // within a minute.
  Object.assign(BUILD_VARIABLES, { OTA_METADATA_URL: 'https://updates.test/metadata.json' });
  // The flag that is left out counts as false, so returning to the app does not fetch the metadata
  // again.
  const answer = { ok: true, json: async () => ({ ignoreRecentCheckOnAppStateActive: true }) };
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(answer as Response);
  await getCustomOtaMetadata.reprime('test');
  comeBack();
  await settle();
  // The clock has not moved since the second check, so only the new flag can explain the third.
  expect(countChecks()).toBe(3);
});

test('after downloading an update, the app restarts only if that was requested', async () => {
  updates.script({ isEnabled: true, checkForUpdate: async () => true });
  const countReloads = () => updates.calls.filter(({ method }) => method === 'reload').length;
  await checkAndFetchOtaUpdates({ ignoreRecentCheck: true, reloadAfterFetch: true });
  expect(countReloads()).toBe(1);
  // Also shows that the wish to reload does not carry over: it is reset when a check ends.
  await checkAndFetchOtaUpdates({ ignoreRecentCheck: true });
  expect(countReloads()).toBe(1);
});

test('the app reports its code version to analytics once, as soon as the user is known', async () => {
  getStore();
  await setOtaUserTraits();
  // Without a user, the function returns before it sets `hasTraits`, so a later call can still
  // report.
  expect(setUserTraits).not.toHaveBeenCalled();
  dispatch({ type: LOGIN_EMAIL_COMPLETE, payload: { session: 'session_1', userId: 7 } });
  await setOtaUserTraits();
  // Does nothing, because the previous call has set `hasTraits`.
  await setOtaUserTraits();
  expect(jest.mocked(setUserTraits).mock.calls).toEqual([
    [7, expect.objectContaining({ ota_update_id: 'none', ota_bundle_type: 'embedded' })],
  ]);
});

test('eleven checks for updates within ten seconds stop all further checks', async () => {
  // Jumps far ahead, so that the start times of earlier checks fall outside the window of ten
  // seconds.
  let now = Date.now() + 1_000_000;
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  updates.reset();
  updates.script({ isEnabled: true });
  const checkEvery = async (milliseconds: number, times: number) => {
    for (let count = 0; count < times; count += 1) {
      now += milliseconds;
      await checkAndFetchOtaUpdates({ ignoreRecentCheck: true });
    }
  };

  // At 1000 ms apart, a check counts itself and the nine before it, at most 9000 ms old. The one
  // 10,000 ms old has just dropped out, so the count stays at the permitted 10.
  await checkEvery(1000, 15);
  expect([countChecks(), getOtaInternalState().forceHalt]).toEqual([15, false]);
  expect(updates.calls.filter(({ method }) => method === 'fetchUpdate')).toEqual([]);
  now += 10_000;
  // At 999 ms apart, the tenth check before is 9990 ms old and still counts. The eleventh
  // therefore makes 11 and halts before it asks for an update, which leaves 15 + 10 = 25.
  await checkEvery(999, 11);
  // The window is long over by now, but the halt does not expire with it.
  await checkEvery(100_000, 1);
  expect([countChecks(), getOtaInternalState().forceHalt]).toEqual([25, true]);
});
