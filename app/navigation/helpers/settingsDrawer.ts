/*
 * Opens or closes the home drawer, and does nothing if `getRefValue` yields none.
 */
import { getRefValue } from './getRefValue';

export async function openSettingsDrawer(): Promise<void> {
  (await getRefValue('homeDrawer'))?.openDrawer();
}

export async function closeSettingsDrawer(): Promise<void> {
  (await getRefValue('homeDrawer'))?.closeDrawer();
}
