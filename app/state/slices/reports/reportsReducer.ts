import { RESET_SESSION } from '~/api/sessionConstants';
import { validateActions } from '~/utilities/actions/validateActions';
import { getThisMonthRelativeTimePeriod } from '~/utilities/timePeriods/relativeTimePeriods';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';

import { createRecordReducer } from '../createRecordReducer';

export interface CreditScoreNavigationStatus {
  navigationStatus:
    | 'not_initialized'
    | 'not_enrolled'
    | 'enrolled_not_verified'
    | 'enrolled'
    | 'needs_to_be_migrated';
  lastSyncedAt: string | null;
  queryStatus: 'uninitialized' | 'loading' | 'success' | 'error';
  previousSyncEnrollmentStatus: string | null;
}

interface CreditFields {
  hasRecordedScore: unknown;
  experianSubscription: unknown;
  velmorCreditEnrollmentStatus: string | null;
  isEligibleForVelmorCreditScore: boolean;
  creditScoreNavigationStatus: CreditScoreNavigationStatus;
}

export interface ReportsState extends CreditFields {
  /** Shared by the screens of spending, categories, tags and budgets. */
  timePeriod: TimePeriod;
  autoFillCreditScoreOnboarding: boolean;
  autoFillMockCreditScoreData: boolean;
  injectMockPaymentHistoryAccounts: boolean;
}

const NO_CREDIT_DATA: CreditFields = {
  hasRecordedScore: null,
  experianSubscription: null,
  velmorCreditEnrollmentStatus: null,
  isEligibleForVelmorCreditScore: false,
  creditScoreNavigationStatus: {
    navigationStatus: 'not_initialized',
    lastSyncedAt: null,
    queryStatus: 'uninitialized',
    previousSyncEnrollmentStatus: null,
  },
};

const INITIAL_STATE: ReportsState = {
  ...NO_CREDIT_DATA,
  timePeriod: getThisMonthRelativeTimePeriod(),
  autoFillCreditScoreOnboarding: false,
  autoFillMockCreditScoreData: false,
  injectMockPaymentHistoryAccounts: false,
};

const handlers = validateActions<ReportsState>({
  'reports/SET_TIME_PERIOD': (state, { payload }: { payload: TimePeriod }) => ({
    ...state,
    timePeriod: payload,
  }),
  'reports/SET_VELMOR_CREDIT_SCORE_ELIGIBILITY': (state, { payload }: { payload: boolean }) => ({
    ...state,
    isEligibleForVelmorCreditScore: payload,
  }),
  // The next user of the device must not see this one's credit.
  [RESET_SESSION]: (state) => ({
    ...state,
    ...NO_CREDIT_DATA,
    timePeriod: INITIAL_STATE.timePeriod,
  }),
});

export const reportsReducer = createRecordReducer(INITIAL_STATE, handlers);
