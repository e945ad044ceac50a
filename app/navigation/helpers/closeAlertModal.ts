/*
 * Closes the alerts that carry a unique ID, or does nothing without a modal navigator.
 */
import { getRefValue } from './getRefValue';
import { removeAnyRoutesFromStack } from './removeAnyRoutesFromStack';

export async function closeAlertModal(uniqueId: string): Promise<void> {
  const navigation = await getRefValue('appModal');
  if (navigation) removeAnyRoutesFromStack(navigation, uniqueId, 'byUniqueId');
}
