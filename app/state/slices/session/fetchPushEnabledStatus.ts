/*
 * Copies the notification permission from the device into the session slice.
 */
import { createBoundAction } from '~/api/createBoundAction';
import { push } from '~/platform/push/push';
import { logger } from '~/utilities/logger/logger';
import { SET_PUSH_ENABLED_IN_SETTINGS } from './sessionActionTypes';

const setPushEnabledInSettings = createBoundAction<boolean>(SET_PUSH_ENABLED_IN_SETTINGS);

/** Stores whether the device allows notifications. Never fails. */
export async function fetchPushEnabledStatus(): Promise<void> {
  try {
    // Any answer other than `granted` is stored as `false`.
    setPushEnabledInSettings((await push.checkPermission()) === 'granted');
  } catch (error) {
    // The store keeps its previous value if the permission cannot be read.
    logger.warn('Error reading the notification permission', { error });
  }
}
