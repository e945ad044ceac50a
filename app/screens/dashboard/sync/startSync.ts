import { Toast } from '~/component-library';
import { clearCache } from '~/state/clearCache';
import { showProgress } from '~/state/slices/sync/showProgress';
import { startSync as markSyncing } from '~/state/slices/sync/startSync';
import { stopSync } from '~/state/slices/sync/stopSync';
import { updateLabel } from '~/state/slices/sync/updateLabel';
import { getStore } from '~/state/store/getStore';
import { logger } from '~/utilities/logger/logger';
import { perSession } from '~/utilities/session/perSession';
import { sleep } from '~/utilities/timing/sleep';
import { pollMasterAccountStatus } from './pollMasterAccountStatus';
import { querySyncingIds } from './querySyncingIds';
import {
  showSyncFailedToast,
  showSyncSuccessToast,
  showSyncTimeoutToast,
  showUpToDateToast,
} from './syncToasts';
import { forgetLastSync, throttledSyncAccounts } from './throttledSyncAccounts';

const REPEAT_MS = 5000;
const FIRST_TOAST_MS = 1500;
const ANALYZING_MS = 3500;
const UP_TO_DATE_DELAY_MS = 1800;

const inSession = perSession(() => ({ lastStartAt: -Infinity }));

async function awaitBanks(ids: string[], hideSyncNowButton: boolean) {
  const state = await pollMasterAccountStatus(new Set(ids));
  if (state === 'unknown' && hideSyncNowButton) throw new Error('The state of the sync is unknown');
  if (state === 'done') {
    updateLabel({ label: 'Analyzing your transactions' });
    await sleep(ANALYZING_MS);
    Toast.dismissAll();
    // Makes the app load all data again, because the new transactions change the totals in all
    // tabs.
    clearCache();
  }
  if (state === 'done' || hideSyncNowButton) showSyncSuccessToast();
  else showSyncTimeoutToast();
  stopSync();
}

async function endWithoutBanks() {
  const syncing = await querySyncingIds();
  if (!syncing) throw new Error('The state of the sync is unknown');
  Toast.dismissAll();
  stopSync();
  if (syncing.length > 0) return;
  await sleep(UP_TO_DATE_DELAY_MS);
  showUpToDateToast();
}

/**
 * Ends a sync that had no result. The user can try again at once, without the usual pause between
 * two syncs.
 */
function endWithoutResult(): void {
  inSession().lastStartAt = -Infinity;
  forgetLastSync();
  Toast.dismissAll();
  stopSync();
}

/**
 * Syncs the user's banks and shows the result. If a sync has succeeded in the last few seconds,
 * only shows that the data is up to date.
 */
export async function startSync(): Promise<void> {
  const { sync, abtests } = getStore().getState();
  if (sync.isSyncing) return;

  const now = Date.now();
  const isRepeated = now - inSession().lastStartAt < REPEAT_MS;
  inSession().lastStartAt = now;
  if (isRepeated) {
    showUpToDateToast();
    return;
  }

  const label = 'Syncing your accounts';
  markSyncing();
  updateLabel({ label });
  Toast.show({ description: label, variant: 'informational', duration: FIRST_TOAST_MS });
  showProgress();

  try {
    const { data } = await throttledSyncAccounts();
    // In demo mode, the app shows an alert instead of sending the request, so there is no data.
    if (!data) return endWithoutResult();
    const ids = data.syncAccounts?.masterAccountNodeIds ?? [];
    const { hideSyncNowButton } = abtests;
    if (ids.length > 0 || hideSyncNowButton) await awaitBanks(ids, hideSyncNowButton);
    else await endWithoutBanks();
  } catch (error) {
    logger.warn('The accounts could not be synced', { error });
    endWithoutResult();
    showSyncFailedToast();
  }
}
