import { createBoundAction } from '~/api/createBoundAction';
import type { UserProducts } from '~/api/getUserProducts';
import { AFTER_AUTHENTICATION } from '~/api/sessionConstants';

/** The result of a sign-in or sign-up, for the session and the onboarding. */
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
