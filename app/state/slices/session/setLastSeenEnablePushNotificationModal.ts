/*
 * Creates the action that stores a time in epoch milliseconds, kept after signing out.
 */
import { createBoundAction } from '~/api/createBoundAction';
import { SET_LAST_SEEN_ENABLE_PUSH_NOTIFICATION_MODAL } from './sessionActionTypes';

export const setLastSeenEnablePushNotificationModal = createBoundAction<number>(
  SET_LAST_SEEN_ENABLE_PUSH_NOTIFICATION_MODAL,
);
