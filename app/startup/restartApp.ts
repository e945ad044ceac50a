import { reloadApp } from '~/platform/updates/reloadApp';

/** Starts the app's code over; a downloaded update is applied by it. */
export async function restartApp(checkForUpdate = false): Promise<void> {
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
