/*
 * Keeps the app's run-time state: whether it has started, its current and previous platform state,
 * the biometric prompt's status, the analytics session, and flags about the user's debts and tabs.
 * Most actions go through `setTo`, which copies the payload into one field, while the debt and
 * learning actions translate payloads whose names differ from the state's. A session reset
 * restores only the fields in `UNKNOWN_USER` and leaves the others as they are.
 */
import { RESET_SESSION, SET_APP_STATE } from '~/api/sessionConstants';
import { validateActions } from '~/utilities/actions/validateActions';

import { createRecordReducer } from '../createRecordReducer';

export type PlatformAppState = 'active' | 'background' | 'inactive';

export const TOUCH_ID_STATUSES = {
  LOADING: 'loading',
  NONE: 'none',
  PRESENTED: 'presented',
  FAILED: 'failed',
} as const;

export type TouchIdStatus = (typeof TOUCH_ID_STATUSES)[keyof typeof TOUCH_ID_STATUSES];

export interface AppStateState {
  appStarted: boolean;
  /**
   * Null until the first `SET_APP_STATE`.
   */
  state: PlatformAppState | null;
  /**
   * The value that `state` had before its latest change. It is still null after the first change:
   * going from null to 'active' stores 'active' here as `state` and null as `previousState`.
   */
  previousState: PlatformAppState | null;
  touchIdStatus: TouchIdStatus;
  /**
   * Whether Plaid's window for linking an account is open. While one of these three fields is true,
   * the app locks only after a longer absence.
   */
  androidPlaidBackground: boolean;
  androidDeserveBackground: boolean;
  androidMiscBackground: boolean;
  /** When the analytics session began, in milliseconds since the epoch. */
  analyticSessionId: number;
  appUseDebtPaydownTab: boolean;
  userHasDebtSignal: boolean;
  /**
   * Written by two actions: together with the other debt flags, or alone after
   * `SET_APP_USER_HAS_DEBT_PAYDOWN_PLAN`.
   */
  userHasDebtPaydownPlan: boolean;
  appUseLearningTab: boolean;
  currentOauthFlowId: string | null;
}

/** Initial values of the fields that the service provides for the signed-in user. */
const UNKNOWN_USER = {
  appUseDebtPaydownTab: false,
  userHasDebtSignal: false,
  userHasDebtPaydownPlan: false,
  appUseLearningTab: false,
};

/**
 * The clock is read once, when this module is loaded, so the first analytics session starts then
 * and not at the first action.
 */
const INITIAL_STATE: AppStateState = {
  ...UNKNOWN_USER,
  appStarted: false,
  state: null,
  previousState: null,
  touchIdStatus: 'none',
  androidPlaidBackground: false,
  androidDeserveBackground: false,
  androidMiscBackground: false,
  analyticSessionId: Date.now(),
  currentOauthFlowId: null,
};

/**
 * Builds a handler for one field. The type parameter ties the payload to that field, so
 * `setTo('touchIdStatus')` takes a `TouchIdStatus` and not just any string.
 */
const setTo =
  <Field extends keyof AppStateState>(field: Field) =>
  (state: AppStateState, { payload }: { payload: AppStateState[Field] }): AppStateState => ({
    ...state,
    [field]: payload,
  });

/**
 * `SET_APP_USER_DEBT_PAYDOWN_TAB` maps these names to the state's by hand, for example
 * `hasDebtSignal` to `userHasDebtSignal`. Spreading the payload would add unknown fields instead.
 */
interface DebtPaydownPayload {
  payload: {
    shouldUseDebtPaydownTab: boolean;
    hasDebtSignal: boolean;
    hasDebtPaydownPlan: boolean;
  };
}

const handlers = validateActions<AppStateState>({
  'appState/SET_APP_STARTED': (state) => ({ ...state, appStarted: true }),
  // Writes both fields in one action, so that they always describe the same change. Repeated
  // states are filtered out earlier, in `setAppState`; this handler would store them.
  [SET_APP_STATE]: (
    state,
    { payload }: { payload: Pick<AppStateState, 'state' | 'previousState'> },
  ) => ({ ...state, state: payload.state, previousState: payload.previousState }),
  'appState/SET_TOUCH_ID_STATUS': setTo('touchIdStatus'),
  'appState/SET_ANDROID_PLAID_BACKGROUND': setTo('androidPlaidBackground'),
  'appState/SET_ANDROID_DESERVE_BACKGROUND': setTo('androidDeserveBackground'),
  'appState/SET_ANDROID_MISC_BACKGROUND': setTo('androidMiscBackground'),
  'appState/SET_ANALYTIC_SESSION_ID': setTo('analyticSessionId'),
  'appState/SET_APP_USER_DEBT_PAYDOWN_TAB': (state, { payload }: DebtPaydownPayload) => ({
    ...state,
    appUseDebtPaydownTab: payload.shouldUseDebtPaydownTab,
    userHasDebtSignal: payload.hasDebtSignal,
    userHasDebtPaydownPlan: payload.hasDebtPaydownPlan,
  }),
  'appState/SET_APP_USER_HAS_DEBT_PAYDOWN_PLAN': setTo('userHasDebtPaydownPlan'),
  'appState/SET_APP_USE_LEARNING_TAB': (
    state,
    { payload }: { payload: { shouldUseLearningTab: boolean } },
  ) => ({ ...state, appUseLearningTab: payload.shouldUseLearningTab }),
  'appState/SET_CURRENT_OAUTH_FLOW_ID': setTo('currentOauthFlowId'),
  // Forgets whether the user has debts, because the next user must not find out.
  [RESET_SESSION]: (state) => ({ ...state, ...UNKNOWN_USER }),
});

export const appStateReducer = createRecordReducer(INITIAL_STATE, handlers);
