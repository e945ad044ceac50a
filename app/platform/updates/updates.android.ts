/*
 * Connects the app's `Updates` interface to `expo-updates`. The fields about the running code are
 * read once, when the module loads, whereas `getState` converts the package's latest context when
 * it is called. `subscribe` only signals that something changed, so a listener has to call
 * `getState` to learn what.
 */
import * as Kit from 'expo-updates';
import { rememberByIdentity } from '~/utilities/values/rememberByIdentity';
import { rememberFollowedLink } from '../externalLinks/followedLink';
import { extractExpoUpdateGroup } from './extractExpoUpdateGroup';
import type { UpdateRecord, Updates, UpdatesState } from './types';

type Context = Kit.UpdatesNativeStateMachineContext;

/**
 * A manifest takes precedence over a rollback, and with neither the result is undefined. A
 * rollback has no manifest, so its record has no id and takes its date from the rollback's commit
 * time.
 */
function toRecord(manifest: Kit.Manifest | undefined, { rollback }: Context) {
  if (manifest) {
    const createdAt = new Date('createdAt' in manifest ? manifest.createdAt : manifest.commitTime);
    return { kind: 'new', updateId: manifest.id, createdAt, manifest } satisfies UpdateRecord;
  }
  if (!rollback) return undefined;
  const createdAt = new Date(rollback.commitTime);
  return { kind: 'rollback', updateId: undefined, createdAt, manifest } satisfies UpdateRecord;
}

/**
 * Each conversion builds a new object, so the result is remembered per context to keep `getState`
 * stable. If an update is pending and `latestManifest` is missing, `availableUpdate` is undefined.
 * A pending rollback therefore appears only as `downloadedUpdate`.
 */
const toState = rememberByIdentity((context: Context): UpdatesState => ({
  isStartupProcedureRunning: context.isStartupProcedureRunning,
  isChecking: context.isChecking,
  isDownloading: context.isDownloading,
  isUpdateAvailable: context.isUpdateAvailable,
  isUpdatePending: context.isUpdatePending,
  isRestarting: context.isRestarting,
  restartCount: context.restartCount,
  lastCheckForUpdateTimeSinceRestart: context.lastCheckForUpdateTime,
  availableUpdate:
    context.isUpdatePending && !context.latestManifest
      ? undefined
      : toRecord(context.latestManifest, context),
  downloadedUpdate: context.isUpdatePending
    ? toRecord(context.downloadedManifest, context)
    : undefined,
}));

/**
 * An empty `Kit.manifest` becomes null, so callers need to test for only one kind of absence.
 */
export const updates: Updates = {
  isEnabled: Kit.isEnabled,
  updateId: Kit.updateId,
  updateGroup: extractExpoUpdateGroup(Kit.manifest) ?? null,
  manifest: Object.keys(Kit.manifest).length > 0 ? Kit.manifest : null,
  channel: Kit.channel,
  runtimeVersion: Kit.runtimeVersion,
  createdAt: Kit.createdAt,
  isEmbeddedLaunch: Kit.isEmbeddedLaunch,
  launchDuration: Kit.launchDuration,
  isEmergencyLaunch: Kit.isEmergencyLaunch,
  emergencyLaunchReason: Kit.emergencyLaunchReason,

  getState: () => toState(Kit.latestContext),
  // `checkForUpdate` and `fetchUpdate` return false in builds without an update service, because
  // the package throws an error in such builds.
  async checkForUpdate() {
    if (!Kit.isEnabled) return false;
    const { isAvailable, isRollBackToEmbedded } = await Kit.checkForUpdateAsync();
    return isAvailable || isRollBackToEmbedded;
  },
  async fetchUpdate() {
    if (!Kit.isEnabled) return false;
    const { isNew, isRollBackToEmbedded } = await Kit.fetchUpdateAsync();
    return isNew || isRollBackToEmbedded;
  },
  async reload() {
    // Must finish before the reload, which ends the running JavaScript along with any unfinished
    // work. If it fails, the app does not reload.
    await rememberFollowedLink();
    await Kit.reloadAsync();
  },
  readLogEntries: () => Kit.readLogEntriesAsync(),
  subscribe(listener) {
    const subscription = Kit.addUpdatesStateChangeListener(() => listener());
    return () => subscription.remove();
  },
};
