export interface UpdatesLogEntry {
  timestamp: number;
  message: string;
  code: string;
  level: string;
}

/** Newer code, or the order to go back to the code that came inside the installed app. */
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
  /** Downloaded, and applied by the next reload. */
  isUpdatePending: boolean;
  isRestarting: boolean;
  /** Reloads since the process began. */
  restartCount: number;
  lastCheckForUpdateTimeSinceRestart: Date | undefined;
  availableUpdate: UpdateRecord | undefined;
  downloadedUpdate: UpdateRecord | undefined;
}

/** Replaces the app's code over the air. The facts are those of the code that runs now. */
export interface Updates {
  /** Whether this build takes updates at all. Without them, checks find nothing. */
  isEnabled: boolean;
  updateId: string | null;
  /** Names the update together with its twins for other platforms. */
  updateGroup: string | null;
  manifest: object | null;
  channel: string | null;
  runtimeVersion: string | null;
  createdAt: Date | null;
  /** Whether it is the code that came inside the installed app. */
  isEmbeddedLaunch: boolean;
  launchDuration: number | null;
  isEmergencyLaunch: boolean;
  /** Why the newest update was passed over at launch, or null. */
  emergencyLaunchReason: string | null;

  /** The same object for as long as nothing has changed. */
  getState: () => UpdatesState;
  /** Answers whether there is newer code. */
  checkForUpdate: () => Promise<boolean>;
  /** Answers whether newer code has been downloaded. */
  fetchUpdate: () => Promise<boolean>;
  /** Starts the app's code again, in its newest downloaded version. */
  reload: () => Promise<void>;
  readLogEntries: () => Promise<UpdatesLogEntry[]>;
  /** Tells that a check, a download or their result has changed; the answer ends it. */
  subscribe: (listener: () => void) => () => void;
}
