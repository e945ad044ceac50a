export interface Credentials {
  username: string;
  password: string;
}

/** Stores secrets in the device's protected storage. A failure rejects the promise. */
export interface SecureStorage {
  /** Whether entries are still there after the app restarts. */
  isLasting: boolean;
  /** Returns false if the entry was not stored, although no error occurred. */
  setInternetCredentials: (server: string, username: string, password: string) => Promise<boolean>;
  getInternetCredentials: (server: string) => Promise<Credentials | null>;
  resetInternetCredentials: (server: string) => Promise<void>;
  /** Deletes the entry that was stored without a `server`, if there is one. */
  resetGenericPassword: () => Promise<void>;
}
