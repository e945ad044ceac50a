import type { Environment } from '~/config/environments';

export type PushNotificationStatus =
  'pending' | 'awaiting-device-permission' | 'approved' | 'skipped';

/**
 * The places where the user opened the cancellation and the bill-negotiation flow. The app sends
 * them to the service with the user's request.
 */
export interface EntryPoint {
  cancelSubscription?: string | undefined;
  billNegotiation?: string | undefined;
}

/** Fields that belong to the device and stay the same when the user signs out. */
interface DeviceFields {
  pushNotificationStatus: PushNotificationStatus;
  pushNotificationToken: string | null;
  /** In milliseconds since the epoch, or 0 if it was never shown. */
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
  /** Messages by field. A message about the whole form is under `form`. */
  signupErrors: Record<string, string> | null;
  signedUp: boolean;
  hasDeterminedIfOnboardingNeeded: boolean;
  popupsPaused: boolean;
  entryPoint: EntryPoint;
  showAllOffersInCreditScore: boolean;
}

export type SessionState = DeviceFields & UserFields;

/** Signing out restores these values, so that the next user starts without this user's data. */
export const INITIAL_USER_FIELDS: UserFields = {
  sessionId: null,
  userId: null,
  // Signing out turns these two off, because each user decides whether the app opens without a
  // password.
  touchIdEnabled: false,
  rememberMeEnabled: false,
  selectedGoals: null,
  isLoggingInEmail: false,
  loginError: null,
  isSigningUp: false,
  signupErrors: null,
  signedUp: false,
  hasDeterminedIfOnboardingNeeded: false,
  // True until the app knows whether the user goes through onboarding.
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
