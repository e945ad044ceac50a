import type { Environment } from '~/config/environments';

export type PushNotificationStatus =
  'pending' | 'awaiting-device-permission' | 'approved' | 'skipped';

/** Where the user opened the cancellation or the bill-negotiation flow. */
export interface EntryPoint {
  cancelSubscription?: string | undefined;
  billNegotiation?: string | undefined;
}

/** What belongs to the device and stays when its user signs out. */
interface DeviceFields {
  pushNotificationStatus: PushNotificationStatus;
  pushNotificationToken: string | null;
  /** 0 for never. */
  lastSeenEnablePushNotificationModal: number;
  isPushEnabledInSettings: boolean;
  loginCount: number;
  sessionCount: number;
  hasUserRegistered: boolean;
  lastActivatedAt: number | null;
  offerToRateAtCount: number | null;
  loginBiometricType: string | null;
  environmentOverride: Environment | null;
  environmentSwitchingEnabled: boolean;
  fixtureConfig: unknown;
  isInMaintenanceMode: boolean;
  graphQLCacheKey: number;
}

interface UserFields {
  sessionId: string | null;
  userId: string | number | null;
  touchIdEnabled: boolean;
  rememberMeEnabled: boolean;
  selectedGoals: unknown;
  isLoggingInEmail: boolean;
  loginError: string | null;
  isSigningUp: boolean;
  /** A text per field; under `form` one that is about no field. */
  signupErrors: Record<string, string> | null;
  signedUp: boolean;
  hasDeterminedIfOnboardingNeeded: boolean;
  popupsPaused: boolean;
  entryPoint: EntryPoint;
  showAllOffersInCreditScore: boolean;
}

export type SessionState = DeviceFields & UserFields;

/** Signing out returns to these, so that the next user starts like the first one. */
export const INITIAL_USER_FIELDS: UserFields = {
  sessionId: null,
  userId: null,
  // Who may come in without a password is each user's own choice.
  touchIdEnabled: false,
  rememberMeEnabled: false,
  selectedGoals: null,
  isLoggingInEmail: false,
  loginError: null,
  isSigningUp: false,
  signupErrors: null,
  signedUp: false,
  hasDeterminedIfOnboardingNeeded: false,
  // Until the app knows whether the user goes through onboarding.
  popupsPaused: true,
  entryPoint: {},
  showAllOffersInCreditScore: false,
};

export const INITIAL_SESSION_STATE: SessionState = {
  ...INITIAL_USER_FIELDS,
  pushNotificationStatus: 'pending',
  pushNotificationToken: null,
  lastSeenEnablePushNotificationModal: 0,
  isPushEnabledInSettings: false,
  loginCount: 0,
  sessionCount: 0,
  hasUserRegistered: false,
  lastActivatedAt: null,
  offerToRateAtCount: null,
  loginBiometricType: null,
  environmentOverride: null,
  environmentSwitchingEnabled: false,
  fixtureConfig: null,
  isInMaintenanceMode: false,
  graphQLCacheKey: 0,
};
