/*
 * Holds the state behind the credit screens and the shared time period. Most actions go through
 * small handler factories: `set` stores a payload under one key, `toggle` inverts a switch, and
 * the tables spread in from the status modules each update their own nested record. The initial
 * values are stacked from `NO_CREDIT_DATA` through `SIGNED_OUT` to `INITIAL_STATE`, and the two
 * clearing actions reuse the lower layers. Where a new field is placed in that stack therefore
 * decides which action clears it.
 */
import { RESET_SESSION } from '~/api/sessionConstants';
import type { CreditReport } from '~/models/credit/CreditReport';
import type { RecentEvent } from '~/models/credit/RecentEvent';
import { validateActions } from '~/utilities/actions/validateActions';
import { getThisMonthRelativeTimePeriod } from '~/utilities/timePeriods/relativeTimePeriods';
import { createRecordReducer } from '../createRecordReducer';
import {
  creditScoreNavigationStatus,
  creditScoreNavigationStatusInitialState,
} from './creditScoreNavigationStatus';
import type { CreditData, CreditFields, ReportsState } from './ReportsState';
import { syncApiActions, syncCreditScoreInitialState } from './syncApiActions';
import {
  velmorCreditReportStatus,
  velmorCreditReportStatusInitialState,
} from './velmorCreditReportStatus';
import {
  velmorHistoricalCreditDataStatus,
  velmorHistoricalCreditDataStatusInitialState,
} from './velmorHistoricalCreditDataStatus';

/**
 * Merged over the state by `reports/EMPTY_CREDIT_DATA`. Copies of the report and the scores inside
 * the status records are not part of it and stay in place.
 */
const NO_CREDIT_DATA: CreditData = {
  hasRecordedScore: null,
  experianSubscription: null,
  basicCreditData: null,
  basicCreditDataLoading: false,
  fullCreditReportData: null,
  fullCreditReportDataLoading: false,
  creditRecentEvents: null,
  creditAlertCount: null,
  creditFulfillmentFailure: null,
  offerEligibility: null,
};

/**
 * Everything that belongs to the signed-in user. The three switches are left out on purpose of the
 * session reset, which keeps them as they are.
 */
const SIGNED_OUT: CreditFields = {
  ...NO_CREDIT_DATA,
  velmorCreditEnrollmentStatus: null,
  isEligibleForVelmorCreditScore: false,
  syncCreditScoreApi: syncCreditScoreInitialState,
  creditScoreNavigationStatus: creditScoreNavigationStatusInitialState,
  velmorHistoricalCreditDataStatus: velmorHistoricalCreditDataStatusInitialState,
  velmorCreditReportStatus: velmorCreditReportStatusInitialState,
};

/**
 * The time period is computed once, when the module loads, and a session reset puts this same
 * object back.
 */
const INITIAL_STATE: ReportsState = {
  ...SIGNED_OUT,
  timePeriod: getThisMonthRelativeTimePeriod(),
  autoFillCreditScoreOnboarding: false,
  autoFillMockCreditScoreData: false,
  injectMockPaymentHistoryAccounts: false,
};

/**
 * Returns the same state object if the value is identical, so that storing it again causes no
 * change for subscribers. The check is by reference: `true` over `true` is skipped, but a new
 * array with equal items still produces a new state.
 */
const set =
  <Key extends keyof ReportsState>(key: Key) =>
  (state: ReportsState, { payload }: { payload: ReportsState[Key] }): ReportsState =>
    state[key] === payload ? state : { ...state, [key]: payload };

/**
 * Pass only keys of boolean fields. The type admits any key, and negating a field such as
 * `timePeriod` would replace it with `false`.
 */
const toggle =
  (key: keyof ReportsState) =>
  (state: ReportsState): ReportsState => ({ ...state, [key]: !state[key] });

type Events = { payload: readonly RecentEvent[] };

/**
 * Leaves `dateFetched` empty, so that all credit alerts are requested. With a date, the service
 * would return only newer ones, and older ones could be missing.
 */
function withEvents(state: ReportsState, events: readonly RecentEvent[]): ReportsState {
  // Keeps one event for each pair of type and id, since ids alone may repeat across types. A later
  // duplicate replaces the value but keeps the first position: for the keys `a 1`, `b 1`, `a 1`,
  // the result is the second `a 1` followed by `b 1`. Held events must therefore come before
  // appended ones.
  const merged = new Map(events.map((event) => [`${event.type} ${event.id}`, event]));
  return { ...state, creditRecentEvents: { events: [...merged.values()], dateFetched: null } };
}

/**
 * Later entries win if two keys are equal, so an action type must not occur in two of the spread
 * tables. Appending an empty list changes nothing once a record exists, but with none it stores an
 * empty one, which separates "no events" from "not loaded".
 */
const handlers = validateActions<ReportsState>({
  ...velmorHistoricalCreditDataStatus,
  ...velmorCreditReportStatus,
  ...creditScoreNavigationStatus,
  ...syncApiActions,
  'reports/SET_TIME_PERIOD': set('timePeriod'),
  'reports/SET_VELMOR_CREDIT_SCORE_ELIGIBILITY': set('isEligibleForVelmorCreditScore'),
  'reports/SET_VELMOR_CREDIT_ENROLLMENT_STATUS': set('velmorCreditEnrollmentStatus'),
  'reports/SET_EXPERIAN_SUBSCRIPTION': set('experianSubscription'),
  'reports/SET_BASIC_CREDIT_DATA': set('basicCreditData'),
  'reports/SET_CREDIT_FULFILLMENT_FAILURE': set('creditFulfillmentFailure'),
  'reports/SET_OFFER_ELIGIBILITY': set('offerEligibility'),
  // Also updates the copy in `velmorCreditReportStatus`, because screens prefer that copy.
  'reports/SET_FULL_CREDIT_REPORT_DATA': (
    state,
    { payload }: { payload: CreditReport | null },
  ) => ({
    ...state,
    fullCreditReportData: payload,
    velmorCreditReportStatus: { ...state.velmorCreditReportStatus, fullCreditReport: payload },
  }),
  'reports/SET_CREDIT_ALERT_COUNT': (
    state,
    { payload }: { payload: { count: number | null } },
  ) => ({
    ...state,
    creditAlertCount: payload.count,
  }),
  'reports/SET_CREDIT_RECENT_EVENTS': (state, { payload }: Events) => withEvents(state, payload),
  'reports/APPEND_CREDIT_RECENT_EVENTS': (state, { payload }: Events) =>
    state.creditRecentEvents && !payload.length
      ? state
      : withEvents(state, [...(state.creditRecentEvents?.events ?? []), ...payload]),
  'reports/EMPTY_CREDIT_DATA': (state) => ({ ...state, ...NO_CREDIT_DATA }),
  'reports/TOGGLE_AUTO_FILL_CREDIT_SCORE_ONBOARDING': toggle('autoFillCreditScoreOnboarding'),
  'reports/TOGGLE_AUTO_FILL_MOCK_CREDIT_SCORE_DATA': toggle('autoFillMockCreditScoreData'),
  'reports/TOGGLE_INJECT_MOCK_PAYMENT_HISTORY_ACCOUNTS': toggle('injectMockPaymentHistoryAccounts'),
  // The next user of the device must not see this user's credit data.
  [RESET_SESSION]: (state) => ({ ...state, ...SIGNED_OUT, timePeriod: INITIAL_STATE.timePeriod }),
});

export const reportsReducer = createRecordReducer(INITIAL_STATE, handlers);
