/*
 * Keeps the session id in memory and does no native work. The id lives inside the factory, so each
 * run of it starts without a session. `writeNewLock` returns null without waiting for other tabs,
 * and deep links come back unchanged.
 */
import { createFake } from '../testing/createFake';
import type { CarvolinManager as Manager } from './CarvolinManager';

export const CarvolinManager = createFake<typeof Manager>(() => {
  let sessionId: string | null = null;
  return {
    handleSessionAuthenticated(newSessionId) {
      sessionId = newSessionId;
    },
    handleSessionInvalidated() {
      sessionId = null;
    },
    getSessionId: () => sessionId,
    getIDFA: async () => null,
    getAndTrackBrazeDeeplink: async (url) => url,
    getInitialURL: async () => null,
    setWidgetConfig() {},
    resetWidgetTimeline() {},
    getCurrentLock: async () => null,
    writeNewLock: async () => null,
    removeCurrentLock: async () => {},
    setTokenRefreshLockingEnabled: async () => {},
  };
});
