/**
 * Types shared by the username actions and the reducer that handles them.
 */
export const SET_USERNAME = 'sso/SET_USERNAME';
export const CLEAR_USERNAME = 'sso/CLEAR_USERNAME';
