/*
 * Sends `false` through the action that `enterMaintenanceMode` uses for `true`.
 */
import { createBoundAction } from '~/api/createBoundAction';
import { SET_MAINTENANCE_MODE } from './sessionActionTypes';

export const exitMaintenanceMode = createBoundAction(SET_MAINTENANCE_MODE, () => false);
