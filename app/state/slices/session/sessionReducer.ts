/*
 * Computes the next session state by looking up the action's type in one of two tables. An action
 * with a truthy `error` goes to `FAILURES`, which receives the payload as the error; any other
 * goes to `CHANGES` with the current state and the payload. The function found returns only the
 * fields to change, and the reducer spreads them over a copy of the state. A type that the chosen
 * table lacks returns the same state object.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { getLoginError } from '~/api/getLoginError';
import * as Shared from '~/api/sessionConstants';
import type { SignInAnswer } from '~/api/SignInAnswer';
import * as Own from './sessionActionTypes';
import {
  INITIAL_SESSION_STATE,
  INITIAL_USER_FIELDS,
  type EntryPoint,
  type SessionState,
} from './sessionState';

/**
 * `never` lets each entry declare its own payload type. Nothing checks the payload at run time,
 * because the reducer casts it.
 */
type Change = (state: SessionState, payload: never) => Partial<SessionState>;

/**
 * `RESET_SESSION` keeps both counts, so they add up across users: with `loginCount` at 2, the next
 * sign-in makes it 3.
 */
const beginSession = (state: SessionState, answer: SignInAnswer): Partial<SessionState> => ({
  sessionId: answer.session,
  userId: answer.userId,
  loginCount: state.loginCount + 1,
  sessionCount: state.sessionCount + 1,
  lastActivatedAt: Date.now(),
});

/**
 * A flag that a start entry raises must be lowered by the matching complete entry both here and in
 * `FAILURES`, or it stays true after one of the outcomes.
 */
const CHANGES: Record<string, Change> = {
  [Own.LOGIN_EMAIL_START]: () => ({ isLoggingInEmail: true, loginError: null }),
  [Shared.LOGIN_EMAIL_COMPLETE]: (state, answer: SignInAnswer) => ({
    ...beginSession(state, answer),
    isLoggingInEmail: false,
    loginError: null,
  }),
  [Own.SIGNUP_START]: () => ({ isSigningUp: true, signupErrors: null }),
  // A refused sign-up arrives as an ordinary payload with `errors`, so it is handled here and not
  // in `FAILURES`.
  [Shared.SIGNUP_COMPLETE]: (state, answer: SignInAnswer) =>
    answer.errors
      ? { isSigningUp: false, signupErrors: answer.errors }
      : {
          ...beginSession(state, answer),
          isSigningUp: false,
          signupErrors: null,
          hasUserRegistered: true,
        },
  [Shared.LOGIN_SSO_COMPLETE]: (state, answer: SignInAnswer) =>
    answer.status === 'error' ? {} : beginSession(state, answer),
  [Shared.AFTER_AUTHENTICATION]: (
    _state,
    { signedUp, loginBiometricType }: Pick<SessionState, 'signedUp' | 'loginBiometricType'>,
  ) => ({ signedUp, loginBiometricType }),
  // Device fields are not in the spread, so they keep their values. The cache key goes up instead
  // of back to 0, for example from 4 to 5.
  [Shared.RESET_SESSION]: (state) => ({
    ...INITIAL_USER_FIELDS,
    graphQLCacheKey: state.graphQLCacheKey + 1,
  }),
  [Shared.SET_PUSH_NOTIFICATION_TOKEN]: (_state, pushNotificationToken: string) => ({
    pushNotificationToken,
  }),
  [Shared.TOGGLE_TOUCH_ID]: (_state, touchIdEnabled: boolean) => ({ touchIdEnabled }),
  [Shared.TOGGLE_REMEMBER_ME]: (_state, rememberMeEnabled: boolean) => ({ rememberMeEnabled }),
  // Dispatched when the user leaves the password screen. If `isLoggingInEmail` stayed true, the
  // user could not start another sign-in.
  [Own.CLEAR_LOGIN_ERROR]: () => ({ loginError: null, isLoggingInEmail: false }),
  [Own.SET_PUSH_NOTIFICATION_STATUS]: (
    _state,
    pushNotificationStatus: SessionState['pushNotificationStatus'],
  ) => ({ pushNotificationStatus }),
  [Own.SET_LAST_SEEN_ENABLE_PUSH_NOTIFICATION_MODAL]: (
    _state,
    lastSeenEnablePushNotificationModal: number,
  ) => ({ lastSeenEnablePushNotificationModal }),
  [Own.SET_PUSH_ENABLED_IN_SETTINGS]: (_state, isPushEnabledInSettings: boolean) => ({
    isPushEnabledInSettings,
  }),
  [Own.RESUME_POPUPS]: () => ({ popupsPaused: false }),
  [Own.SET_HAS_DETERMINED_IF_ONBOARDING_NEEDED]: (
    _state,
    hasDeterminedIfOnboardingNeeded: boolean,
  ) => ({ hasDeterminedIfOnboardingNeeded }),
  [Own.SET_MAINTENANCE_MODE]: (_state, isInMaintenanceMode: boolean) => ({ isInMaintenanceMode }),
  [Own.BUMP_GRAPHQL_CACHE_KEY]: (state) => ({ graphQLCacheKey: state.graphQLCacheKey + 1 }),
  // Merges, so that setting `billNegotiation` keeps an earlier `cancelSubscription`. A key passed
  // as undefined still overwrites.
  [Own.SET_ENTRY_POINT]: (state, entryPoint: EntryPoint) => ({
    entryPoint: { ...state.entryPoint, ...entryPoint },
  }),
  [Own.SET_SHOW_ALL_OFFERS_IN_CREDIT_SCORE]: () => ({ showAllOffersInCreditScore: true }),
  [Own.SET_ENVIRONMENT_OVERRIDE]: (
    _state,
    environmentOverride: SessionState['environmentOverride'],
  ) => ({ environmentOverride }),
};

/**
 * Maps an action type to a function that returns the new values of the session's fields after a
 * failure.
 */
const FAILURES: Record<string, (error: unknown) => Partial<SessionState>> = {
  [Shared.LOGIN_EMAIL_COMPLETE]: (error) => ({
    isLoggingInEmail: false,
    loginError: getLoginError(error),
  }),
  // If `getLoginError` gives nothing, `signupErrors` becomes null, but the flag is still cleared.
  [Shared.SIGNUP_COMPLETE]: (error) => {
    const form = getLoginError(error);
    return { isSigningUp: false, signupErrors: form ? { form } : null };
  },
};

/**
 * Looks at own keys only, because a type such as `toString` would otherwise find a method
 * inherited from `Object.prototype`.
 */
const changesFor = (table: Record<string, unknown>, type: string) =>
  Object.hasOwn(table, type) ? table[type] : undefined;

export function sessionReducer(
  state: SessionState = INITIAL_SESSION_STATE,
  action: UnknownAction & { payload?: unknown; error?: unknown },
): SessionState {
  // Returns in both cases, so an error never reaches a `CHANGES` entry as if it were a normal
  // payload.
  if (action.error) {
    const fail = changesFor(FAILURES, action.type) as (typeof FAILURES)[string] | undefined;
    return fail ? { ...state, ...fail(action.payload) } : state;
  }
  const change = changesFor(CHANGES, action.type) as Change | undefined;
  return change ? { ...state, ...change(state, action.payload as never) } : state;
}
