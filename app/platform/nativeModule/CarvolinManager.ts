import { otherTabs } from '../otherTabs/otherTabs';
import { CarvolinManagerModule } from './CarvolinManagerModule';
import type { TokenRefreshLock } from './types';

let sessionId: string | null = null;

/**
 * The one door to the app's native code. Android has neither widgets that need the app's headers
 * nor a second process that refreshes tokens, so those calls end here. A browser has its tabs.
 */
export const CarvolinManager = {
  handleSessionAuthenticated: (newSessionId: string, userId: string | number): void => {
    CarvolinManagerModule.handleSessionAuthenticated(newSessionId, String(userId));
    sessionId = newSessionId;
  },
  handleSessionInvalidated: (): void => {
    // Forgotten first: a failing native call must not leave requests with the old session.
    sessionId = null;
    CarvolinManagerModule.handleSessionInvalidated();
  },
  getSessionId: (): string | null => sessionId,
  getIDFA: (): Promise<string | null> => CarvolinManagerModule.getIDFA(),
  getAndTrackBrazeDeeplink: (url: string): Promise<string> =>
    CarvolinManagerModule.getAndTrackBrazeDeeplink(url),

  getInitialURL: async (): Promise<string | null> => null,
  setWidgetConfig: (_headers: Record<string, string>): void => {},
  resetWidgetTimeline: (): void => {},
  getCurrentLock: async (): Promise<TokenRefreshLock | null> => null,
  writeNewLock: async (): Promise<TokenRefreshLock | null> => {
    await otherTabs.takeTurn();
    return null;
  },
  removeCurrentLock: async (): Promise<void> => otherTabs.endTurn(),
  setTokenRefreshLockingEnabled: async (_isEnabled: boolean): Promise<void> => {},
};
