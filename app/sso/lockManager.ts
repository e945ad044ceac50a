import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import { sleepAcrossSessions } from '~/utilities/timing/sleepAcrossSessions';
import { ssoEventEmitter } from './ssoEventEmitter';

const POLL_MS = 100;

async function waitForLock(): Promise<void> {
  for (let sleepCount = 0; ; sleepCount += 1) {
    const lock = await CarvolinManager.getCurrentLock();
    if (!lock) return;
    if (lock.expiresAt < Date.now() / 1000) {
      ssoEventEmitter.emit({ event: 'Expired lock detected', lock });
      return;
    }
    ssoEventEmitter.emit({ event: 'Waiting for lock', lock, sleepCount });
    await sleepAcrossSessions(POLL_MS);
  }
}

/**
 * Makes the tabs of a browser take turns when they refresh the tokens. The functions never throw,
 * because a broken lock must not end the user's session.
 */
export const lockManager = {
  async acquireLock(): Promise<void> {
    try {
      await CarvolinManager.setTokenRefreshLockingEnabled(true);
    } catch {
      // Ignores the error, because the app must refresh its tokens even if locks are not available.
    }
    try {
      await waitForLock();
    } catch (error) {
      ssoEventEmitter.emit({ event: 'Lock Error', step: 'Waiting', error });
    }
    try {
      await CarvolinManager.writeNewLock();
    } catch (error) {
      ssoEventEmitter.emit({ event: 'Lock Error', step: 'Writing', error });
    }
  },

  async removeCurrentLock(): Promise<void> {
    try {
      await CarvolinManager.removeCurrentLock();
    } catch (error) {
      ssoEventEmitter.emit({ event: 'Lock Error', step: 'Removing', error });
    }
  },
};
