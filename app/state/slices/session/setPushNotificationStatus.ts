/*
 * Creates the action that replaces the push permission status, a device field that outlives the
 * session.
 */
import { createBoundAction } from '~/api/createBoundAction';
import { SET_PUSH_NOTIFICATION_STATUS } from './sessionActionTypes';
import type { PushNotificationStatus } from './sessionState';

export const setPushNotificationStatus = createBoundAction<PushNotificationStatus>(
  SET_PUSH_NOTIFICATION_STATUS,
);
