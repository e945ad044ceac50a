/*
 * Lets a debug user read, write and delete the token refresh lock through the native module. Each
 * button's handler is built by `reporting`, so success and failure both end in an alert with a
 * single Dismiss button.
 */
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { showAlert } from '~/navigation/helpers/showAlert';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import type { TokenRefreshLock } from '~/platform/nativeModule/types';
import { DebugActionButton, DebugActions } from '../blocks/DebugActionButton';
import { describeError } from '../blocks/describeError';

const describeLock = (lock: TokenRefreshLock | null) =>
  `Source: ${lock?.lockSource}\nExp: ${lock?.expiresAt}`;

/**
 * Returns a press handler and does not start the call itself. The `catch` comes before the `then`,
 * so a failure becomes alert parameters and takes the same path as a success. `buttons` follows
 * the spread and therefore wins over buttons that the call returns.
 */
const reporting = (failureTitle: string, call: () => Promise<AlertParams>) => () =>
  void call()
    .catch((error: unknown) => ({ title: failureTitle, message: describeError(error) }))
    .then((alert) => showAlert({ ...alert, buttons: [{ text: 'Dismiss', variant: 'primary' }] }));

const read = reporting('Error reading lockfile:', async () => {
  // No lock is an ordinary answer here and gets its own message, not the failure title.
  const lock = await CarvolinManager.getCurrentLock();
  const message = lock ? describeLock(lock) : 'No lockfile to read from!';
  return { title: 'Current lockfile:', message };
});

const write = reporting('Error writing lockfile:', async () => ({
  title: 'New lockfile:',
  message: describeLock(await CarvolinManager.writeNewLock()),
}));

const remove = reporting('Error deleting lockfile:', async () => {
  await CarvolinManager.removeCurrentLock();
  return { message: 'Lockfile deleted!' };
});

export const WidgetsScreen = () => (
  <DebugActions>
    <DebugActionButton label="Read Lockfile" onPress={read} />
    <DebugActionButton label="Write new Lockfile" onPress={write} />
    <DebugActionButton label="Delete Lockfile" onPress={remove} />
  </DebugActions>
);
