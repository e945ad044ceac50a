/*
 * Makes ssoReducer forget the stored username; takes no payload.
 */
import { createBoundAction } from '~/api/createBoundAction';
import { CLEAR_USERNAME } from './ssoActionTypes';

export const clearUsername = createBoundAction(CLEAR_USERNAME);
