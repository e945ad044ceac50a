import { createBoundAction } from '~/api/createBoundAction';
import type { UserProducts } from '~/api/getUserProducts';
import { AFTER_AUTHENTICATION } from '~/api/sessionConstants';

/**
 * The data of a completed sign-in or sign-up. The reducers for the session and the onboarding use
 * it.
 */
export interface AfterAuthenticationPayload {
  signedUp: boolean;
  dataSharingPreferences: string[];
  userId: string | number;
  name: string | null;
  sessionId: string;
  hasMasterAccountsLinked: boolean;
  needToEnablePushNotifications: boolean;
  requireAttributionSurvey: boolean;
  showAboutUserScreen: boolean;
  showSharedFinancesScreen: boolean;
  showOnboardingInsightTeaser: boolean;
  goalsOn: boolean;
  loginBiometricType: string | null;
  userProducts: UserProducts['products'] | null;
  shouldEnterOnboarding: string | null;
}

export const afterAuthentication =
  createBoundAction<AfterAuthenticationPayload>(AFTER_AUTHENTICATION);
