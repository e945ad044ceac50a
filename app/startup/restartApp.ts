import { reloadApp } from '~/platform/updates/reloadApp';
import { finishStorageWrites } from '~/state/storage/createStorageWriter';

/** Restarts the app's code. This also applies a downloaded update. */
export async function restartApp(checkForUpdate = false): Promise<void> {
  // Waits until pending changes are stored, because the restart would lose them.
  await finishStorageWrites();
  try {
    const { updates } = await import('~/platform/updates/updates');
    if (checkForUpdate) {
      const { checkAndFetchOtaUpdates } = await import('~/startup/otaUpdates');
      await checkAndFetchOtaUpdates({ ignoreRecentCheck: true });
    }
    await updates.reload();
  } catch {
    await reloadApp();
  }
}
