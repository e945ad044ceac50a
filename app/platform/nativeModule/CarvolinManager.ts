import { otherTabs } from '../otherTabs/otherTabs';
import { CarvolinManagerModule } from './CarvolinManagerModule';
import type { TokenRefreshLock } from './types';

let sessionId: string | null = null;

/** Gives access to the app's native code. */
export const CarvolinManager = {
  handleSessionAuthenticated: (newSessionId: string, userId: string | number): void => {
    CarvolinManagerModule.handleSessionAuthenticated(newSessionId, String(userId));
    sessionId = newSessionId;
  },
  handleSessionInvalidated: (): void => {
    // Clears the id first, so that requests do not carry the old session if the native call fails.
    sessionId = null;
    CarvolinManagerModule.handleSessionInvalidated();
  },
  getSessionId: (): string | null => sessionId,
  getIDFA: (): Promise<string | null> => CarvolinManagerModule.getIDFA(),
  getAndTrackBrazeDeeplink: (url: string): Promise<string> =>
    CarvolinManagerModule.getAndTrackBrazeDeeplink(url),

  getInitialURL: async (): Promise<string | null> => null,
  // The widget methods do nothing, because the Android app has no widgets.
  setWidgetConfig: (_headers: Record<string, string>): void => {},
  resetWidgetTimeline: (): void => {},
  getCurrentLock: async (): Promise<TokenRefreshLock | null> => null,
  // Lets only one browser tab at a time refresh the tokens.
  writeNewLock: async (): Promise<TokenRefreshLock | null> => {
    await otherTabs.takeTurn();
    return null;
  },
  removeCurrentLock: async (): Promise<void> => otherTabs.endTurn(),
  setTokenRefreshLockingEnabled: async (_isEnabled: boolean): Promise<void> => {},
};
