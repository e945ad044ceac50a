export interface UpdatesLogEntry {
  timestamp: number;
  message: string;
  code: string;
  level: string;
}

/** Newer code, or the instruction to return to the code inside the installed app. */
export interface UpdateRecord {
  kind: 'new' | 'rollback';
  updateId: string | undefined;
  createdAt: Date;
  manifest: object | undefined;
}

export interface UpdatesState {
  isStartupProcedureRunning: boolean;
  isChecking: boolean;
  isDownloading: boolean;
  isUpdateAvailable: boolean;
  /** Whether an update has been downloaded. The next reload applies it. */
  isUpdatePending: boolean;
  isRestarting: boolean;
  /** The number of reloads since the process started. */
  restartCount: number;
  lastCheckForUpdateTimeSinceRestart: Date | undefined;
  availableUpdate: UpdateRecord | undefined;
  downloadedUpdate: UpdateRecord | undefined;
}

/**
 * Updates the app's code without a new installation. The fields describe the code that is running.
 */
export interface Updates {
  /** Whether this build supports updates. If not, checks find nothing. */
  isEnabled: boolean;
  updateId: string | null;
  /** The id that this update shares with its versions for other platforms. */
  updateGroup: string | null;
  manifest: object | null;
  channel: string | null;
  runtimeVersion: string | null;
  createdAt: Date | null;
  /** Whether the running code came with the installed app, not with a later update. */
  isEmbeddedLaunch: boolean;
  launchDuration: number | null;
  isEmergencyLaunch: boolean;
  /** Why the newest update was skipped at launch, or null. */
  emergencyLaunchReason: string | null;

  /** Returns the same object until the state changes, as `useSyncExternalStore` requires. */
  getState: () => UpdatesState;
  /** Returns whether there is an update. A rollback also counts as one. */
  checkForUpdate: () => Promise<boolean>;
  /** Downloads the newest update. Returns false if there is none. */
  fetchUpdate: () => Promise<boolean>;
  /** Restarts the app with its newest downloaded code. */
  reload: () => Promise<void>;
  readLogEntries: () => Promise<UpdatesLogEntry[]>;
  /**
   * Calls the listener when the result of `getState` changes. The returned function unsubscribes.
   */
  subscribe: (listener: () => void) => () => void;
}
