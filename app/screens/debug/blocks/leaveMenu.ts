/*
 * Closes the debug modal and the settings drawer at the same time, and rejects if either close
 * fails.
 */
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import { closeSettingsDrawer } from '~/navigation/helpers/settingsDrawer';

export async function leaveMenu(): Promise<void> {
  await Promise.all([closeAppModal(Route.AppModal_Debug), closeSettingsDrawer()]);
}
