/*
 * Supplies the answers of a build that can't update: checks find nothing, the log is empty and
 * listeners are never called. `reload` is left out, so whoever uses this object adds one.
 */
import type { Updates, UpdatesState } from './types';

const IDLE: UpdatesState = {
  isStartupProcedureRunning: false,
  isChecking: false,
  isDownloading: false,
  isUpdateAvailable: false,
  isUpdatePending: false,
  isRestarting: false,
  restartCount: 0,
  lastCheckForUpdateTimeSinceRestart: undefined,
  availableUpdate: undefined,
  downloadedUpdate: undefined,
};

export const withoutUpdates: Omit<Updates, 'reload'> = {
  isEnabled: false,
  updateId: null,
  updateGroup: null,
  manifest: null,
  channel: null,
  runtimeVersion: null,
  createdAt: null,
  isEmbeddedLaunch: true,
  launchDuration: null,
  isEmergencyLaunch: false,
  emergencyLaunchReason: null,
  // Returns one shared constant, because a new object per call would look like a change of state.
  getState: () => IDLE,
  checkForUpdate: async () => false,
  fetchUpdate: async () => false,
  readLogEntries: async () => [],
  subscribe: () => () => {},
};
