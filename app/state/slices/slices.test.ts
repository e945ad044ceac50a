/*
 * Checks the reducers of many slices by replaying short lists of actions and comparing the state
 * that results. The table covers merging, replacing, counting, resetting and logging out, with one
 * scenario in each row. Two separate tests cover the app store review requests, because their
 * input is generated or depends on dates. No store is created: the reducers are called directly,
 * so middleware plays no part.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { RESET_SESSION } from '~/api/sessionConstants';

import { dismissablesReducer } from '../dismissibles/dismissablesReducer';
import { appStateReducer } from './appState/appStateReducer';
import { chatBotReducer } from './chatBot/chatBotReducer';
import { contentCardsReducer } from './contentCards/contentCardsReducer';
import { dashboardReducer } from './dashboard/dashboardReducer';
import { deviceReducer } from './device/deviceReducer';
import { finEdContentReducer } from './finEdContent/finEdContentReducer';
import { masterAccountPollingReducer } from './masterAccountPolling/masterAccountPollingReducer';
import { nativeReviewReducer, reviewRequestSucceeded } from './nativeReview/nativeReviewReducer';
import {
  selectLast365Requests,
  selectLastMonthRequests,
} from './nativeReview/reviewRequestSelectors';
import { reportsReducer } from './reports/reportsReducer';
import {
  addInterest,
  markQuestionCorrect,
  resetSpendingQuiz,
  spendingQuizReducer,
} from './spendingQuiz/spendingQuizReducer';
import { syncReducer } from './sync/syncReducer';
import { transactionRuleListReducer } from './transactionRuleList/transactionRuleListReducer';

/**
 * The state is typed as undefined so that reducers with different state types fit one signature.
 * The casts in `run` bridge the gap.
 */
type Reducer = (state: undefined, action: UnknownAction) => unknown;

/**
 * Starts from undefined, so the first action makes the reducer use its initial state, and each
 * later action gets the state returned before it. The explicit undefined at the end matters:
 * without a second argument, reduce would take the first action as the state.
 */
const run = (reducer: unknown, actions: UnknownAction[]): unknown =>
  actions.reduce<unknown>(
    (state, action) => (reducer as Reducer)(state as undefined, action),
    undefined,
  );

/**
 * The timestamp is the same for each view, so the rows tell views apart by their entry point
 * alone.
 */
const view = (id: string) => ({ entryPoint: id, ts: '2026-03-01' });
/**
 * Two alerts with the same id but different states represent an old and an updated version of one
 * alert.
 */
const alert = (id: number, state: string) => ({ type: 'alert', id, state });
/**
 * The name has no role in the reducer's key. It shows which of two edges with the same id was
 * kept.
 */
const edge = (id: string, name: string) => ({ node: { id, name } });

// Each row holds a title, a reducer, the actions in order and the expected part of the state. In
// the dashboard row, 'bills' is enabled and then toggled, which gives false; 'watchLists' has no
// entry before its toggle and also ends as false, so a card without an entry counts as enabled. In
// the polling row, one good response and two errors give a pollCount of 1 and an errorCount of 2.
// The type 'constructor' in the last row is also an inherited property of plain objects, which a
// lookup by action type must not mistake for a handler.
test.each<[string, unknown, UnknownAction[], unknown]>([
  [
    'one action sets all three flags about paying down debt',
    appStateReducer,
    [
      {
        type: 'appState/SET_APP_USER_DEBT_PAYDOWN_TAB',
        payload: {
          shouldUseDebtPaydownTab: true,
          hasDebtSignal: false,
          hasDebtPaydownPlan: true,
        },
      },
    ],
    { appUseDebtPaydownTab: true, userHasDebtSignal: false, userHasDebtPaydownPlan: true },
  ],
  [
    'changing one setting of a dashboard card keeps its other settings',
    dashboardReducer,
    [
      { type: 'dashboard/SET_USER_CARD', payload: { cardType: 'bills', hasRendered: true } },
      { type: 'dashboard/SET_USER_CARD', payload: { cardType: 'bills', isEnabled: true } },
      { type: 'dashboard/TOGGLE_USER_CARD', payload: 'bills' },
      { type: 'dashboard/TOGGLE_USER_CARD', payload: 'watchLists' },
    ],
    {
      userDashboardCardsConfig: {
        bills: { cardType: 'bills', hasRendered: true, isEnabled: false },
        watchLists: { cardType: 'watchLists', isEnabled: false },
      },
    },
  ],
  [
    'an updated credit alert takes the place of the old one',
    reportsReducer,
    [
      { type: 'reports/APPEND_CREDIT_RECENT_EVENTS', payload: [alert(1, 'new'), alert(2, 'new')] },
      { type: 'reports/APPEND_CREDIT_RECENT_EVENTS', payload: [alert(1, 'read')] },
    ],
    { creditRecentEvents: { events: [alert(1, 'read'), alert(2, 'new')] } },
  ],
  [
    'one action can record views of several pieces of educational content',
    finEdContentReducer,
    [
      { type: 'finEdContent/SET_VIEWS', payload: { a: [view('1')] } },
      { type: 'finEdContent/ADD_VIEWS', payload: { a: [view('2')], b: [view('3')] } },
    ],
    { contentViews: { a: [view('1'), view('2')], b: [view('3')] } },
  ],
  [
    'the sync label stays after the sync has stopped',
    syncReducer,
    [
      { type: 'sync/SET_LABEL', payload: { label: 'Analyzing your transactions' } },
      { type: 'sync/START_SYNC' },
      { type: 'sync/SHOW_PROGRESS' },
      { type: 'sync/STOP_SYNC' },
    ],
    { isSyncing: false, showProgressBar: false, syncLabel: 'Analyzing your transactions' },
  ],
  [
    'if two rules have the same id, the store keeps the later one',
    transactionRuleListReducer,
    [
      {
        type: 'transactionRulesList/SET_LOADED_TRANSACTION_RULES',
        payload: [edge('1', 'old'), edge('1', 'new')],
      },
    ],
    { loadedTransactionRules: { 1: edge('1', 'new') } },
  ],
  [
    'a logout deletes the content cards, but keeps the dismissals',
    contentCardsReducer,
    [
      { type: 'contentCards/setContentCards', payload: [{ id: 'a' }] },
      { type: 'contentCards/dismissContentCard', payload: 'b' },
      { type: RESET_SESSION },
    ],
    { contentCards: [], dismissedContentCardIds: ['b'] },
  ],
  [
    'after a logout, the text-message agent has no user, but its tooltip stays dismissed',
    chatBotReducer,
    [
      { type: 'chatBot/SET_TOOL_TIP_DISMISSED', payload: true },
      { type: 'chatBot/SET_ENROLLED_USER_ID', payload: '7' },
      { type: RESET_SESSION },
    ],
    { toolTipDismissed: true, enrolledUserId: null },
  ],
  [
    'changes to the biometrics state are merged',
    deviceReducer,
    [
      { type: 'device/SET_LOCAL_AUTHENTICATION_STATE', payload: { version: 2 } },
      {
        type: 'device/SET_LOCAL_AUTHENTICATION_STATE',
        payload: { versionDetermined: 'automatically' },
      },
    ],
    { localAuthentication: { version: 2, versionDetermined: 'automatically' } },
  ],
  [
    'the spending quiz counts each correct answer once, and a reset deletes the chosen interests',
    spendingQuizReducer,
    [
      addInterest('budget'),
      resetSpendingQuiz(),
      markQuestionCorrect('goals'),
      markQuestionCorrect('budget'),
      markQuestionCorrect('goals'),
    ],
    { currentRoute: 'SpendingQuiz_Intro', correctAnswers: ['goals', 'budget'], interests: [] },
  ],
  [
    'failed requests for bank data increase the pause, but keep the time of the last update',
    masterAccountPollingReducer,
    [
      { type: 'masterAccountPolling/BEGIN_POLLING' },
      {
        type: 'masterAccountPolling/POLL_RESPONSE_RECEIVED',
        payload: { lastUpdatedAt: 'then', continuePolling: true },
      },
      { type: 'masterAccountPolling/POLL_RESPONSE_RECEIVED', payload: new Error(), error: true },
      { type: 'masterAccountPolling/POLL_RESPONSE_RECEIVED', payload: new Error(), error: true },
    ],
    { isPolling: true, lastUpdatedAt: 'then', pollCount: 1, errorCount: 2, errorTimeout: 22_500 },
  ],
  [
    'resetting the dismissed hints shows the hints for new users',
    dismissablesReducer,
    [
      {
        type: 'dismissables/SET_DISMISSABLE_VALUE',
        payload: { key: 'streakTooltip', value: true },
      },
      { type: 'dismissables/RESET_DISMISSABLES' },
    ],
    {
      onboardingTabBadgeGrow: false,
      debtPaydownPlanEntryActivationCard: false,
      dashboardWelcome: true,
      ssoSuccessModal: true,
      streakTooltip: false,
      transactionEditCount: 0,
    },
  ],
  [
    'resetting the dismissed hints does not hide a greeting that was not shown yet',
    dismissablesReducer,
    [
      {
        type: 'dismissables/SET_DISMISSABLE_VALUE',
        payload: { key: 'ssoSuccessModal', value: false },
      },
      { type: 'dismissables/RESET_DISMISSABLES' },
    ],
    { ssoSuccessModal: false },
  ],
  [
    'before the first sign-in, the hints for new users are hidden',
    dismissablesReducer,
    [{ type: 'constructor' }],
    { onboardingTabBadgeGrow: true, paydayViewIntroModal: true, dashboardWelcome: true },
  ],
])('state after an action: %s', (_name, reducer, actions, expected) => {
  // toMatchObject ignores properties that the expectation leaves out, so a row lists only the
  // fields it is about. Arrays must still match in length and order: the quiz row would fail if
  // 'goals' were stored twice, and the content card row would fail if a card were left.
  expect(run(reducer, actions)).toMatchObject(expected as object);
});

test('the app remembers only its last fifty requests for an app store review', () => {
  // The timestamps run from 0 to 50, one more request than the limit allows.
  const requests = Array.from({ length: 51 }, (_, timestamp) => ({ timestamp }));
  const state = run(
    nativeReviewReducer,
    requests.map((request) => reviewRequestSucceeded(request)),
  );
  // The oldest request, with timestamp 0, is dropped, and those from 1 to 50 remain in their
  // order. Unlike the table, toEqual compares the whole state, so an additional field with a value
  // would fail here.
  expect(state).toEqual({ requests: requests.slice(1) });
});

test('on March 31, the past month of app store review requests begins on February 28', () => {
  // The Date constructor counts months from zero, so 2 is March and 1 is February. February 2026
  // has 28 days. Simply setting the month back would ask for February 31, which Date turns into
  // March 3, so the selector has to limit the day to 28.
  const now = new Date(2026, 2, 31, 12).getTime();
  const monthAgo = new Date(2026, 1, 28, 12).getTime();
  // The two requests lie one millisecond apart, the first just before the limit and the second
  // exactly on it.
  const requests = [{ timestamp: monthAgo - 1 }, { timestamp: monthAgo }];
  const state = { nativeReview: { requests } };
  // Only the second request is left, so the limit itself still belongs to the month. The current
  // time is passed in, which keeps the result independent of the day on which the test runs.
  expect(selectLastMonthRequests(state, now)).toEqual([requests[1]]);
  // Both requests are about 31 days old, so the selector for the year returns both in their
  // original order.
  expect(selectLast365Requests(state, now)).toEqual(requests);
});
