/*
 * Plays an update's path without a real download: a check offers what the test has published, a
 * fetch marks it as downloaded, and a reload applies it. The app follows the progress through a
 * store. The store, `downloaded` and `log` start afresh at each reload, and only the `Kept` values
 * pass through `sessionStorage` to the next start.
 */
import { createStore } from 'zustand/vanilla';
import { getTestDevice, type SimulatedUpdate } from '../testing/testDevice';
import { reloadApp } from './reloadApp.web';
import type { UpdateRecord, Updates, UpdatesLogEntry, UpdatesState } from './types';
import { withoutUpdates } from './withoutUpdates';

/** The values that survive a reload of the app, as they do on a phone. */
interface Kept {
  restartCount: number;
  /**
   * The update that the last reloads applied, which can also be a rollback.
   */
  applied?: SimulatedUpdate | undefined;
}

const KEY = 'velmor-money/played-updates';
const EMBEDDED_ID = '00000000-0000-4000-8000-000000000000';
const RUNTIME_VERSION = 'browser';

function toRecord({ kind, id, group }: SimulatedUpdate): UpdateRecord {
  const createdAt = new Date();
  // A rollback returns to the embedded code, so its record has no id or manifest.
  if (kind === 'rollback') return { kind, updateId: undefined, createdAt, manifest: undefined };
  const manifest = { id, runtimeVersion: RUNTIME_VERSION, metadata: { updateGroup: group } };
  return { kind, updateId: id, createdAt, manifest };
}

/**
 * Simulates the update that a test has published in `window.testDevice`, from the check to the
 * restart.
 */
export function simulateUpdates(): Updates {
  const kept = JSON.parse(sessionStorage.getItem(KEY) ?? '{"restartCount":0}') as Kept;
  // After a rollback, `running` is undefined, so the app reports an embedded launch.
  const running = kept.applied?.kind === 'new' ? kept.applied : undefined;
  const { getState, setState, subscribe } = createStore<UpdatesState>(() => ({
    ...withoutUpdates.getState(),
    restartCount: kept.restartCount,
  }));
  const log: UpdatesLogEntry[] = [];
  let downloaded: SimulatedUpdate | undefined;

  const findNewer = () => {
    const published = getTestDevice().updates?.published;
    // An update that is already applied is not newer. If nothing is published, the result is
    // undefined either way.
    return published?.id === kept.applied?.id ? undefined : published;
  };
  const offer = (update: SimulatedUpdate | undefined) =>
    setState({ isUpdateAvailable: Boolean(update), availableUpdate: update && toRecord(update) });
  // Call `offer` first, because the downloaded record is copied from `availableUpdate`.
  const keep = (update: SimulatedUpdate) => {
    downloaded = update;
    setState({ isUpdatePending: true, downloadedUpdate: getState().availableUpdate });
  };

  const known = findNewer();
  if (known?.stage) offer(known);
  if (known?.stage === 'downloaded') keep(known);

  return {
    ...withoutUpdates,
    isEnabled: true,
    updateId: running?.id ?? EMBEDDED_ID,
    updateGroup: running?.group ?? null,
    manifest: (running && toRecord(running).manifest) ?? null,
    runtimeVersion: RUNTIME_VERSION,
    isEmbeddedLaunch: !running,
    getState,
    subscribe,
    // Returns a copy, so that callers can't change the log itself.
    readLogEntries: async () => [...log],
    async checkForUpdate() {
      setState({ isChecking: true });
      const update = await Promise.resolve(findNewer());
      // Does not offer a downloaded update again, because `toRecord` would give it a new
      // `createdAt`.
      if (update?.id !== downloaded?.id) offer(update);
      setState({ isChecking: false, lastCheckForUpdateTimeSinceRestart: new Date() });
      return Boolean(update);
    },
    async fetchUpdate() {
      setState({ isDownloading: true });
      const update = await Promise.resolve(findNewer());
      setState({ isDownloading: false });
      // Reads the setting at each fetch, so a test can let one download fail and the next succeed.
      // After a failure, the update remains available but not pending.
      if (getTestDevice().updates?.download === 'fail') {
        const message = 'The download failed';
        log.push({ timestamp: Date.now(), message, code: 'UpdateFailedToLoad', level: 'error' });
        throw new Error(message);
      }
      if (update) keep(update);
      return Boolean(update);
    },
    reload() {
      setState({ isRestarting: true });
      // For example, if update "a" is downloaded at count 0, this stores count 1 and "a", and the
      // next start no longer finds "a" newer. Without a download, the update applied earlier
      // stays.
      const next = { restartCount: kept.restartCount + 1, applied: downloaded ?? kept.applied };
      // Must come before `reloadApp`, because the next start reads these values.
      sessionStorage.setItem(KEY, JSON.stringify(next));
      return reloadApp();
    },
  };
}
