import { PRESERVE_REDUX_STATE } from '~/config/flags';

import type { RootState } from './RootState';

type PersistedFields = {
  [Slice in keyof RootState]?: 'all' | readonly (keyof RootState[Slice])[];
};

const NEVER_PERSISTED: Record<string, readonly string[]> = {
  // Access tokens may only be stored in secure storage.
  session: ['ssoTokens'],
};

const CHOSEN: PersistedFields = {
  abtests: 'all',
  commitment: 'all',
  dismissables: 'all',
  spendingQuiz: 'all',
  finEdContent: ['contentViews'],
  dashboard: ['userDashboardCardsConfig', 'userSwipeyCardsConfig', 'currentSwipeyCardIndex'],
  appState: ['analyticSessionId'],
  session: [
    'lastSeenEnablePushNotificationModal',
    'environmentSwitchingEnabled',
    'environmentOverride',
    'fixtureConfig',
    'hasUserRegistered',
    'lastActivatedAt',
    'loginBiometricType',
    'loginCount',
    'offerToRateAtCount',
    'pushNotificationStatus',
    'pushNotificationToken',
    'isPushEnabledInSettings',
    'selectedGoals',
    'sessionCount',
    'sessionId',
    'touchIdEnabled',
    'rememberMeEnabled',
    'userId',
  ],
  sso: ['username'],
  reports: [
    'hasRecordedScore',
    'autoFillCreditScoreOnboarding',
    'autoFillMockCreditScoreData',
    'injectMockPaymentHistoryAccounts',
    'experianSubscription',
    'velmorCreditEnrollmentStatus',
    'isEligibleForVelmorCreditScore',
    'creditScoreNavigationStatus',
  ],
  nativeReview: ['requests'],
  chatBot: ['toolTipDismissed', 'enrolledUserId', 'chatBotEnabled'],
  onboarding: ['completedOnboardingSteps', 'isReturning'],
  contentCards: ['dismissedContentCardIds'],
};

/**
 * The fields that are stored if `PRESERVE_REDUX_STATE` is set. `reports` is not set to "all",
 * because credit reports must not be stored on the device.
 */
const EVERYTHING: PersistedFields = {
  ...CHOSEN,
  finEdContent: 'all',
  dashboard: 'all',
  appState: undefined,
  session: 'all',
  sso: 'all',
  nativeReview: 'all',
  chatBot: 'all',
  onboarding: 'all',
  contentCards: 'all',
  device: 'all',
  goals: 'all',
  masterAccountPolling: 'all',
  sync: 'all',
  transactionRuleList: 'all',
};

/** Returns the fields of each slice that survive a restart of the app, as `[slice, fields]`. */
export function getPersistedFields(
  state: RootState,
  preserveAll = PRESERVE_REDUX_STATE,
): [keyof RootState, readonly string[]][] {
  const chosen = Object.entries(preserveAll ? EVERYTHING : CHOSEN);
  return chosen.flatMap(([name, fields]) => {
    const slice = name as keyof RootState;
    if (!fields) return [];
    const names = fields === 'all' ? Object.keys(state[slice]) : (fields as readonly string[]);
    return [[slice, names.filter((field) => !NEVER_PERSISTED[slice]?.includes(field))]];
  });
}
