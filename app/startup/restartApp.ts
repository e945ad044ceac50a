import { reloadApp } from '~/platform/updates/reloadApp';
import { finishStorageWrites } from '~/state/storage/createStorageWriter';

/** Starts the app's code over; a downloaded update is applied by it. */
export async function restartApp(checkForUpdate = false): Promise<void> {
  // What was changed just before would be lost with the running code.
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
