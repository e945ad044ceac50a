/*
 * Defines the actions that carry credit data, the enrollment status and three switches to the
 * reports reducer. The reducer finds its handler by the type string, and its table repeats these
 * strings as literals, so a renamed type must be changed in both places.
 */
import { createAction } from '@reduxjs/toolkit';
import { createBoundAction } from '~/api/createBoundAction';
import type { CreditReport } from '~/models/credit/CreditReport';
import type { RecentEvent } from '~/models/credit/RecentEvent';
import type { CreditFields } from './ReportsState';

export const SET_VELMOR_CREDIT_ENROLLMENT_STATUS = 'reports/SET_VELMOR_CREDIT_ENROLLMENT_STATUS';

export const setVelmorCreditEnrollmentStatus = createBoundAction<string | null>(
  SET_VELMOR_CREDIT_ENROLLMENT_STATUS,
);
export const setExperianSubscription = createBoundAction<CreditFields['experianSubscription']>(
  'reports/SET_EXPERIAN_SUBSCRIPTION',
);
export const setBasicCreditData = createBoundAction<CreditFields['basicCreditData']>(
  'reports/SET_BASIC_CREDIT_DATA',
);
export const setFullCreditReportData = createBoundAction<CreditReport | null>(
  'reports/SET_FULL_CREDIT_REPORT_DATA',
);
export const setCreditFulfillmentFailure = createBoundAction<
  CreditFields['creditFulfillmentFailure']
>('reports/SET_CREDIT_FULFILLMENT_FAILURE');
export const setOfferEligibility = createBoundAction<CreditFields['offerEligibility']>(
  'reports/SET_OFFER_ELIGIBILITY',
);
/**
 * The count is wrapped in an object, unlike the other payloads here, and the reducer unwraps it.
 */
export const setCreditAlertCount = createBoundAction<{ count: number | null }>(
  'reports/SET_CREDIT_ALERT_COUNT',
);
/**
 * Merges into the events already held; an event with the same type and id replaces the older one.
 */
export const appendCreditRecentEvents = createBoundAction<readonly RecentEvent[]>(
  'reports/APPEND_CREDIT_RECENT_EVENTS',
);
/**
 * Replaces the whole list instead of merging. `createAction` only builds the action, so the caller
 * must dispatch it.
 */
export const setCreditRecentEvents = createAction<readonly RecentEvent[]>(
  'reports/SET_CREDIT_RECENT_EVENTS',
);
/**
 * Clears the fields of `CreditData` only. The enrollment status, the eligibility and the four
 * status records stay.
 */
export const emptyCreditData = createBoundAction('reports/EMPTY_CREDIT_DATA');

export const toggleAutoFillCreditScoreOnboarding = createBoundAction(
  'reports/TOGGLE_AUTO_FILL_CREDIT_SCORE_ONBOARDING',
);
export const toggleAutoFillMockCreditScoreData = createBoundAction(
  'reports/TOGGLE_AUTO_FILL_MOCK_CREDIT_SCORE_DATA',
);
export const toggleInjectMockPaymentHistoryAccounts = createBoundAction(
  'reports/TOGGLE_INJECT_MOCK_PAYMENT_HISTORY_ACCOUNTS',
);
