/** The functions of the app's own native code. */
export interface CarvolinManagerModule {
  handleSessionAuthenticated: (sessionId: string, userId: string) => void;
  handleSessionInvalidated: () => void;
  /**
   * Returns the device's advertising id, or null if the user or the device does not provide one.
   */
  getIDFA: () => Promise<string | null>;
  /** Records the click on a tracked link and returns the address that the link leads to. */
  getAndTrackBrazeDeeplink: (url: string) => Promise<string>;
}

export interface TokenRefreshLock {
  lockSource: string;
  /** Seconds since the epoch. */
  expiresAt: number;
}
