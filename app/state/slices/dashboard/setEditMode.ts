/*
 * Turns the dashboard's edit mode on or off.
 */
import { createBoundAction } from '~/api/createBoundAction';

export const setEditMode = createBoundAction<boolean>('dashboard/SET_EDIT_MODE');
