/*
 * Builds the reducer for the whole app state by giving each slice's reducer its own key and
 * wrapping the combination in `withStoredState`. The keys are more than labels:
 * `getPersistedFields` selects slices by the same names, and the stored JSON is keyed by them. If
 * a key is renamed, values stored under the old name no longer match a slice after a restart.
 */
import { combineReducers, type Reducer } from '@reduxjs/toolkit';

import { dismissablesReducer } from '../dismissibles/dismissablesReducer';
import { abtestsReducer } from '../slices/abtests/abtestsReducer';
import { appStateReducer } from '../slices/appState/appStateReducer';
import { chatBotReducer } from '../slices/chatBot/chatBotReducer';
import { commitToFinancesReducer } from '../slices/commitment/commitToFinancesReducer';
import { contentCardsReducer } from '../slices/contentCards/contentCardsReducer';
import { dashboardReducer } from '../slices/dashboard/dashboardReducer';
import { deviceReducer } from '../slices/device/deviceReducer';
import { finEdContentReducer } from '../slices/finEdContent/finEdContentReducer';
import { goalsReducer } from '../slices/goals/goalsReducer';
import { masterAccountPollingReducer } from '../slices/masterAccountPolling/masterAccountPollingReducer';
import { nativeReviewReducer } from '../slices/nativeReview/nativeReviewReducer';
import { onboardingReducer } from '../slices/onboarding/onboardingReducer';
import { reportsReducer } from '../slices/reports/reportsReducer';
import { sessionReducer } from '../slices/session/sessionReducer';
import { spendingQuizReducer } from '../slices/spendingQuiz/spendingQuizReducer';
import { ssoReducer } from '../slices/sso/ssoReducer';
import { syncReducer } from '../slices/sync/syncReducer';
import { transactionRuleListReducer } from '../slices/transactionRuleList/transactionRuleListReducer';
import type { RootState } from './RootState';
import { withStoredState } from './withStoredState';

/**
 * The wrapper sits outside `combineReducers`, so it receives the whole state and each action
 * before the slices do. A slice reducer inside sees only its own part and could not handle a load
 * that covers several slices.
 */
const reducers: Reducer<RootState> = withStoredState(
  combineReducers({
    abtests: abtestsReducer,
    appState: appStateReducer,
    chatBot: chatBotReducer,
    commitment: commitToFinancesReducer,
    contentCards: contentCardsReducer,
    dashboard: dashboardReducer,
    device: deviceReducer,
    dismissables: dismissablesReducer,
    finEdContent: finEdContentReducer,
    goals: goalsReducer,
    masterAccountPolling: masterAccountPollingReducer,
    nativeReview: nativeReviewReducer,
    onboarding: onboardingReducer,
    reports: reportsReducer,
    session: sessionReducer,
    spendingQuiz: spendingQuizReducer,
    sso: ssoReducer,
    sync: syncReducer,
    transactionRuleList: transactionRuleListReducer,
  }),
);

/**
 * Repeated calls return the same function, because the reducer is built once when the module is
 * first imported.
 */
export const getRootReducer = (): Reducer<RootState> => reducers;
