import * as Kit from 'expo-updates';
import type { Updates } from './types';

const { metadata } = Kit.manifest as { metadata?: { updateGroup?: string } };

export const updates: Updates = {
  isEnabled: Kit.isEnabled,
  updateId: Kit.updateId,
  updateGroup: metadata?.updateGroup ?? null,
  channel: Kit.channel,
  runtimeVersion: Kit.runtimeVersion,
  createdAt: Kit.createdAt,
  isEmbeddedLaunch: Kit.isEmbeddedLaunch,
  launchDuration: Kit.launchDuration,
  emergencyLaunchReason: Kit.emergencyLaunchReason,

  // The kit throws in builds without an update service.
  checkForUpdate: async () => Kit.isEnabled && (await Kit.checkForUpdateAsync()).isAvailable,
  fetchUpdate: async () => Kit.isEnabled && (await Kit.fetchUpdateAsync()).isNew,
  reload: () => Kit.reloadAsync(),
  readLogEntries: () => Kit.readLogEntriesAsync(),
  subscribe(listener) {
    const subscription = Kit.addUpdatesStateChangeListener(() => listener());
    return () => subscription.remove();
  },
};
