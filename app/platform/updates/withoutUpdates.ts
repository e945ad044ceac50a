import type { Updates } from './types';

export const withoutUpdates: Omit<Updates, 'reload'> = {
  isEnabled: false,
  updateId: null,
  updateGroup: null,
  channel: null,
  runtimeVersion: null,
  createdAt: null,
  isEmbeddedLaunch: true,
  launchDuration: null,
  emergencyLaunchReason: null,
  checkForUpdate: async () => false,
  fetchUpdate: async () => false,
  readLogEntries: async () => [],
  subscribe: () => () => {},
};
