import { PRESERVE_REDUX_STATE } from '~/config/flags';

import type { RootState } from './RootState';

type PersistedFields = {
  [Slice in keyof RootState]?: 'all' | readonly (keyof RootState[Slice])[];
};

const NEVER_PERSISTED: Record<string, readonly string[]> = {
  // Bearer tokens live in secure storage only, whatever else is kept.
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

/** Not more of `reports`: credit reports stay off the disk, and periods would come back as texts. */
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

/** The fields of each slice that outlive a launch, as `[slice, fields]` of the given state. */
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
