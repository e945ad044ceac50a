/** What the app's own native code does. */
export interface CarvolinManagerModule {
  handleSessionAuthenticated: (sessionId: string, userId: string) => void;
  handleSessionInvalidated: () => void;
  /** The device's advertising id, or null where the user or the device gives none. */
  getIDFA: () => Promise<string | null>;
  /** Records the click on a tracked link and answers where it leads. */
  getAndTrackBrazeDeeplink: (url: string) => Promise<string>;
}

export interface TokenRefreshLock {
  lockSource: string;
  /** Seconds since the epoch. */
  expiresAt: number;
}
