import { AppState } from 'react-native';
import { setUserTraits } from '~/analytics/setUserTraits';
import { network } from '~/platform/network/network';
import { updates } from '~/platform/updates/updates';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { loadStore } from '~/state/store/loadStore';
import { logger } from '~/utilities/logger/logger';
import { getCustomOtaConfig, getCustomOtaMetadata, loadCustomOtaConfig } from './customOta';
import { addOtaLogEntry } from './otaLog';

interface CheckOptions {
  /** Check even when a check ran a short time ago. */
  ignoreRecentCheck?: boolean;
  /** Start the new code as soon as it is there. */
  reloadAfterFetch?: boolean;
}

const RECENT_MS = 60_000;

let lastCheckAt = Number.NEGATIVE_INFINITY;
let running: Promise<void> | null = null;
let isNewerCodeKnown = false;
let hasListeners = false;
let hasTraits = false;

/** Whether the last check found newer code than that which runs. */
export const isUpdateAvailable = (): boolean => isNewerCodeKnown;

export const getOtaExtraLoggerContext = (): Record<string, unknown> => ({
  updateId: updates.updateId ?? 'none',
  isEmbeddedLaunch: updates.isEmbeddedLaunch,
  isChecking: running !== null,
});

export function shouldCheckForUpdates({ ignoreRecentCheck = false }: CheckOptions = {}) {
  if (!updates.isEnabled) return { shouldCheck: false, reason: 'updates are off in this build' };
  if (!ignoreRecentCheck && Date.now() - lastCheckAt < RECENT_MS) {
    return { shouldCheck: false, reason: 'checked a short time ago' };
  }
  return { shouldCheck: true, reason: 'due' };
}

async function check(reloadAfterFetch: boolean): Promise<void> {
  try {
    isNewerCodeKnown = await updates.checkForUpdate();
    if (!isNewerCodeKnown) return;
    await updates.fetchUpdate();
    addOtaLogEntry('Downloaded an update', { code: 'Fetch' });
    if (reloadAfterFetch) await updates.reload();
  } catch (error) {
    // An update that can't be had now is looked for again at the next occasion.
    addOtaLogEntry('Checking for updates failed', { code: 'Check' });
    logger.info('Checking for updates failed', { error });
  }
}

/** Looks for newer code and downloads it; a call during a check joins it. */
export async function checkAndFetchOtaUpdates(options: CheckOptions = {}): Promise<void> {
  if (!running && shouldCheckForUpdates(options).shouldCheck) {
    lastCheckAt = Date.now();
    running = check(options.reloadAfterFetch ?? false).finally(() => {
      running = null;
    });
  }
  await running;
}

export async function otaBackgroundTask(): Promise<void> {
  addOtaLogEntry('Running background task to check for updates', { code: 'BackgroundTask' });
  await getCustomOtaMetadata().prime('background task');
  await checkAndFetchOtaUpdates({ ignoreRecentCheck: true, reloadAfterFetch: true });
}

/** Background tasks are switched off in the build, so nothing is given to the scheduler. */
export async function registerOtaBackgroundTask(): Promise<void> {
  addOtaLogEntry('Background task is disabled by the build setting', { code: 'BackgroundTask' });
}

async function checkOnReturn(): Promise<void> {
  const { reprimeMetadataOnAppStateActive, ignoreRecentCheckOnAppStateActive } =
    getCustomOtaConfig();
  if (reprimeMetadataOnAppStateActive) await getCustomOtaMetadata().reprime('AppState=active');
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
    if (isInternetReachable) void checkAndFetchOtaUpdates();
  });
  updates.subscribe(() => void checkAndFetchOtaUpdates());
  void registerOtaBackgroundTask();
}

/** Tells analytics which code is running, once per process and only for a known user. */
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
