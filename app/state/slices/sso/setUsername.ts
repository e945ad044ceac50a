/*
 * Stores the given email as the username, replacing an earlier one.
 */
import { createBoundAction } from '~/api/createBoundAction';
import { SET_USERNAME } from './ssoActionTypes';

export const setUsername = createBoundAction<string>(SET_USERNAME);
