export interface ExternalLinks {
  /**
   * Passes the address to the system. Rejects if no app opens it. You can't check that beforehand,
   * because Android does not reveal which other apps are installed.
   */
  openUrl: (url: string) => Promise<void>;
  /** The link that launched the app, or null. */
  getInitialUrl: () => Promise<string | null>;
  /** Reports every link that arrives while the app runs. The returned function unsubscribes. */
  subscribe: (listener: (url: string) => void) => () => void;
  /** Opens the system's settings page of this app. */
  openSettings: () => Promise<void>;
}
