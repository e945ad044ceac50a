export interface Credentials {
  username: string;
  password: string;
}

/** The device's protected storage. Every failure reaches the caller. */
export interface SecureStorage {
  /** Whether entries outlive the process. */
  isLasting: boolean;
  /** Answers whether the entry was stored. */
  setInternetCredentials: (server: string, username: string, password: string) => Promise<boolean>;
  getInternetCredentials: (server: string) => Promise<Credentials | null>;
  resetInternetCredentials: (server: string) => Promise<void>;
  /** Removes the entry that belongs to no server. */
  resetGenericPassword: () => Promise<void>;
}
