/*
 * Dispatches `CLEAR_LOGIN_ERROR` to the store without any further logic.
 */
import { createBoundAction } from '~/api/createBoundAction';
import { CLEAR_LOGIN_ERROR } from './sessionActionTypes';

export const clearLoginError = createBoundAction(CLEAR_LOGIN_ERROR);
