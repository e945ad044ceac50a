export interface ExternalLinks {
  /** Hands the address to the system. Rejects when nothing there opens it. */
  openUrl: (url: string) => Promise<void>;
  canOpenUrl: (url: string) => Promise<boolean>;
  /** The link that launched the app, or null. */
  getInitialUrl: () => Promise<string | null>;
  /** Tells every link that arrives while the app runs; the answer ends it. */
  subscribe: (listener: (url: string) => void) => () => void;
  /** The system's settings page of this app. */
  openSettings: () => Promise<void>;
}
