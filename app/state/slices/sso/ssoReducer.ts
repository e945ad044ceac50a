/*
 * Remembers a username until it is cleared or the session is reset. The payload is cast without a
 * check, so the action should be created with setUsername, which accepts only a string.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { RESET_SESSION } from '~/api/sessionConstants';
import { CLEAR_USERNAME, SET_USERNAME } from './ssoActionTypes';

export interface SsoState {
  /** The email of the last single sign-on. */
  username: string | null;
}

const INITIAL_STATE: SsoState = { username: null };

export function ssoReducer(
  state: SsoState = INITIAL_STATE,
  action: UnknownAction & { payload?: unknown },
): SsoState {
  switch (action.type) {
    case SET_USERNAME:
      return { username: action.payload as string };
    case CLEAR_USERNAME:
    case RESET_SESSION:
      return INITIAL_STATE;
    default:
      // Returning the same object tells Redux that nothing has changed.
      return state;
  }
}
