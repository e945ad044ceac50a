/*
 * Sends `true` through the action that `exitMaintenanceMode` uses for `false`.
 */
import { createBoundAction } from '~/api/createBoundAction';
import { SET_MAINTENANCE_MODE } from './sessionActionTypes';

export const enterMaintenanceMode = createBoundAction(SET_MAINTENANCE_MODE, () => true);
