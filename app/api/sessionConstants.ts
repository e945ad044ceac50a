/**
 * Holds string constants for the session and the app state, and the codes for handled sign-in
 * failures. `login` throws errors whose message is one of these codes, so a caller can tell them
 * from other failures by the message.
 */
export const RESET_SESSION = 'session/RESET_SESSION';
export const AFTER_AUTHENTICATION = 'session/AFTER_AUTHENTICATION';
export const SIGNUP_COMPLETE = 'session/SIGNUP_COMPLETE';
export const LOGIN_EMAIL_COMPLETE = 'session/LOGIN_EMAIL_COMPLETE';
export const LOGIN_SSO_COMPLETE = 'session/LOGIN_SSO_COMPLETE';
export const SET_PUSH_NOTIFICATION_TOKEN = 'session/SET_PUSH_NOTIFICATION_TOKEN';
export const TOGGLE_TOUCH_ID = 'session/TOGGLE_TOUCH_ID';
export const TOGGLE_REMEMBER_ME = 'session/TOGGLE_REMEMBER_ME';
export const SET_APP_STATE = 'appState/SET_APP_STATE';

/** Reasons for a failed sign-in that are not faults of the app. */
export const HandledLoginErrorMessages = {
  CANCELLED: 'CANCELLED',
  ACCOUNT_NOT_EXISTS: 'ACCOUNT_NOT_EXISTS',
  ACCOUNT_EXISTS: 'ACCOUNT_EXISTS',
  INVALID_EMAIL: 'InvalidEmail',
  ACCOUNT_UNVERIFIED: 'ACCOUNT_UNVERIFIED',
  LOGIN_DISABLED: 'LOGIN_DISABLED',
  LEAKED_PASSWORD: 'LEAKED_PASSWORD',
  TOO_MANY_ATTEMPTS: 'TOO_MANY_ATTEMPTS',
} as const;

export const TOO_MANY_ATTEMPTS_TEXT = 'Too many attempts. Please wait a few minutes and try again.';

/**
 * Contains the values, not the keys: "InvalidEmail" is in the set, "INVALID_EMAIL" is not. The
 * type is a set of plain strings, so that any error message can be looked up.
 */
export const HandledLoginErrorMessagesValues: ReadonlySet<string> = new Set(
  Object.values(HandledLoginErrorMessages),
);
