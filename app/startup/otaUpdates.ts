import { AppState } from 'react-native';
import { setUserTraits } from '~/analytics/setUserTraits';
import { network } from '~/platform/network/network';
import { updates } from '~/platform/updates/updates';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { loadStore } from '~/state/store/loadStore';
import { logger } from '~/utilities/logger/logger';
import { getCustomOtaConfig, getCustomOtaMetadata, loadCustomOtaConfig } from './customOta';
import { getOtaInternalState, setOtaInternalState } from './otaInternalState';
import { addOtaLogEntry } from './otaLog';

interface CheckOptions {
  /** Checks even if another check ran a short time ago. */
  ignoreRecentCheck?: boolean;
  /** Restarts the app as soon as the new code is downloaded. */
  reloadAfterFetch?: boolean;
}

const RECENT_MS = 60_000;
const MOST_CHECKS = 10;
const MOST_CHECKS_WITHIN_MS = 10_000;

/** The start times of the latest checks, oldest first. */
let startTimes: number[] = [];
let running: Promise<void> | null = null;
let status: 'idle' | 'checking' | 'fetching' | 'reloading' = 'idle';
let reloadsAfterFetch = false;
let isNewerCodeKnown = false;
let hasListeners = false;
let hasTraits = false;

/** Returns whether the last check found newer code than the running code. */
export const isUpdateAvailable = (): boolean => isNewerCodeKnown;

export const getOtaExtraLoggerContext = (): Record<string, unknown> => ({
  updateId: updates.updateId ?? 'none',
  isEmbeddedLaunch: updates.isEmbeddedLaunch,
  isChecking: running !== null,
});

export const isRunning = (): boolean => status !== 'idle';

export const getRunningLoopStatus = (): string => status;

export const shouldAutoReload = (): boolean => reloadsAfterFetch;

export function shouldCheckForUpdates({ ignoreRecentCheck = false }: CheckOptions = {}) {
  if (!updates.isEnabled) return { shouldCheck: false, reason: 'updates are off in this build' };
  if (getOtaInternalState().forceHalt) return { shouldCheck: false, reason: 'halted' };
  if (!ignoreRecentCheck && startTimes.some((time) => Date.now() - time < RECENT_MS)) {
    return { shouldCheck: false, reason: 'checked a short time ago' };
  }
  return { shouldCheck: true, reason: 'due' };
}

async function check(): Promise<void> {
  try {
    status = 'checking';
    isNewerCodeKnown = await updates.checkForUpdate();
    if (!isNewerCodeKnown) return;
    status = 'fetching';
    await updates.fetchUpdate();
    addOtaLogEntry('Downloaded an update', { code: 'Fetch' });
    if (!reloadsAfterFetch) return;
    status = 'reloading';
    await updates.reload();
  } catch (error) {
    // Only logs the error, because the app checks for updates again later.
    addOtaLogEntry('Checking for updates failed', { code: 'Check' });
    logger.info('Checking for updates failed', { error });
  }
}

function startCheck(reloadAfterFetch: boolean): void {
  const now = Date.now();
  startTimes = [...startTimes.filter((time) => now - time < MOST_CHECKS_WITHIN_MS), now];
  // Stops all checks, because something seems to trigger them in an endless loop.
  if (startTimes.length > MOST_CHECKS) {
    addOtaLogEntry('Too many checks: halted until the next start', { code: 'Check' });
    setOtaInternalState({ forceHalt: true });
    return;
  }
  reloadsAfterFetch = reloadAfterFetch;
  setOtaInternalState({ checkLoopRequested: true, startCheckCallTime: new Date(now) });
  running = check().finally(() => {
    running = null;
    status = 'idle';
    reloadsAfterFetch = false;
    setOtaInternalState({ checkLoopRequested: false, endCheckCallTime: new Date() });
  });
}

/** Looks for newer code and downloads it. A call during a check waits for that check. */
export async function checkAndFetchOtaUpdates(options: CheckOptions = {}): Promise<void> {
  if (!running && shouldCheckForUpdates(options).shouldCheck) {
    startCheck(options.reloadAfterFetch ?? false);
  }
  await running;
}

export async function otaBackgroundTask(): Promise<void> {
  addOtaLogEntry('Running background task to check for updates', { code: 'BackgroundTask' });
  await getCustomOtaMetadata.prime('background task');
  await checkAndFetchOtaUpdates({ ignoreRecentCheck: true, reloadAfterFetch: true });
}

/** Only writes to the log, because this build does not use background tasks. */
export async function registerOtaBackgroundTask(): Promise<void> {
  addOtaLogEntry('Background task is disabled by the build setting', { code: 'BackgroundTask' });
}

async function checkOnReturn(): Promise<void> {
  const { reprimeMetadataOnAppStateActive, ignoreRecentCheckOnAppStateActive } =
    getCustomOtaConfig();
  if (reprimeMetadataOnAppStateActive) await getCustomOtaMetadata.reprime('AppState=active');
  await checkAndFetchOtaUpdates({ ignoreRecentCheck: ignoreRecentCheckOnAppStateActive });
}

export function initOtaUpdates(): void {
  void checkAndFetchOtaUpdates();
  void loadCustomOtaConfig();
  if (hasListeners) return;
  hasListeners = true;
  AppState.addEventListener('change', (state) => {
    if (state === 'active') void checkOnReturn();
  });
  network.subscribe(({ isInternetReachable }) => {
    if (isInternetReachable !== false) void checkAndFetchOtaUpdates();
  });
  updates.subscribe(() => void checkAndFetchOtaUpdates());
  void registerOtaBackgroundTask();
}

/** Reports to analytics which code is running, once per process and only for a known user. */
export async function setOtaUserTraits(): Promise<void> {
  try {
    await loadStore();
    const userId = getState_UNSAFE()?.session.userId;
    if (hasTraits || !userId) return;
    hasTraits = true;
    setUserTraits(userId, {
      ota_launch_duration: updates.launchDuration,
      ota_update_id: updates.updateId ?? 'none',
      ota_update_group: updates.updateGroup ?? 'none',
      ota_bundle_type: updates.isEmbeddedLaunch ? 'embedded' : 'downloaded',
    });
  } catch (error) {
    hasTraits = false;
    logger.warn('Setting the update traits failed', { error, ...getOtaExtraLoggerContext() });
  }
}
