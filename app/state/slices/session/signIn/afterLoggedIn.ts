import { CCPAOptOut } from '~/analytics/CCPAOptOut';
import { enableOnDeviceMeasurement } from '~/analytics/firebase';
import { trackEvent } from '~/analytics/trackEvent';
import { getUserProducts } from '~/api/getUserProducts';
import { saveDevicePushToken } from '~/api/saveDevicePushToken';
import type { SignInAnswer } from '~/api/SignInAnswer';
import { fetchCohorts } from '~/experiments/fetchCohorts';
import { supportChat } from '~/platform/supportChat/supportChat';
import { runLater } from '~/utilities/timing/runLater';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import { getBiometricType } from '~/sso/localAuthentication/getBiometricType';
import { setFasterLoginTraits } from '~/sso/localAuthentication/setFasterLoginTraits';
import { clearSsoTokens, syncWithKeychain } from '~/sso/ssoStore';
import { resetDismissables } from '~/state/dismissibles/resetDismissables';
import { shouldAskForNotificationPermission } from '~/state/notifications/pushEligibility';
import { enterResumeOnboardingExperiment } from '~/state/slices/onboarding/enterResumeOnboardingExperiment';
import { logger } from '~/utilities/logger/logger';
import { fetchBottomTabBarConfig } from '../../appState/fetchBottomTabBarConfig';
import { afterAuthentication } from '../afterAuthentication';
import { fetchPushEnabledStatus } from '../fetchPushEnabledStatus';
import type { SessionState } from '../sessionState';
import { abandonSignIn } from './abandonSignIn';
import { isSignedIn } from './isSignedIn';
import { sendDeviceTraits } from './sendDeviceTraits';

/** Signs the user in to the support chat, and signs out its previous user first. */
async function signInToSupportChat(
  { userId, intercomHash }: SignInAnswer,
  pushNotificationToken: string | null,
): Promise<void> {
  await supportChat.logout();
  if (!intercomHash || !(await supportChat.setUserHash(intercomHash))) return;
  const isSignedIn = await supportChat.loginUserWithUserAttributes({ userId: String(userId) });
  if (isSignedIn && pushNotificationToken) {
    await supportChat.sendTokenToIntercom(pushNotificationToken);
  }
}

/**
 * Saves the push token after a delay. If the session has ended by then, does nothing, because the
 * phone may no longer belong to this user.
 */
const savePushTokenLater = (pushNotificationToken: string, delayMs: number): void =>
  runLater(
    // Ignores errors, because the next sign-in saves the token again.
    () => void saveDevicePushToken({ pushNotificationToken }).catch(() => {}),
    delayMs,
  );

const PUSH_TOKEN_DELAY_MS = 10_000;

interface Input {
  /** The session slice as it was when the sign-in began. */
  sessionState: SessionState;
  answer: SignInAnswer;
  signedUp: boolean;
  signupMethod?: 'email' | 'sso';
  onSuccessfulEmailLogin?: (() => void) | undefined;
  isCancelled?: () => boolean;
}

/** Runs a lookup during the sign-in. If it fails, returns null, and the sign-in continues. */
async function lookUp<Result>(
  name: string,
  failureEvent: string,
  ask: () => Promise<Result>,
): Promise<Result | null> {
  try {
    return await ask();
  } catch (error) {
    trackEvent(failureEvent);
    logger.error(`Local authentication error from ${name}`, { error });
    return null;
  }
}

/** Completes a sign-in or sign-up after the service has accepted it. */
export async function afterLoggedIn({
  sessionState,
  answer,
  signedUp,
  signupMethod,
  onSuccessfulEmailLogin,
  isCancelled,
}: Input): Promise<void> {
  if (isSignedIn()) throw new Error('The user has signed in another way');
  // Closes the session of an unfinished earlier sign-in, because with that session, the lookups
  // below could return another user's data.
  abandonSignIn();
  const { session: sessionId, userId } = answer;
  const { loginCount, pushNotificationStatus, pushNotificationToken } = sessionState;
  const dataSharingPreferences = answer.dataSharingPreferences ?? [];

  if (dataSharingPreferences.includes('ccpa')) CCPAOptOut();
  // A password sign-in deletes the tokens of an abandoned single sign-on, because they may be
  // another user's. A single sign-on stores its own tokens again if another browser tab has deleted
  // them.
  await (signupMethod === 'sso' ? syncWithKeychain() : clearSsoTokens());
  // Sets the session id now, because the requests below need it.
  CarvolinManager.handleSessionAuthenticated(sessionId, String(userId));
  if (pushNotificationToken) savePushTokenLater(pushNotificationToken, PUSH_TOKEN_DELAY_MS);
  await signInToSupportChat(answer, pushNotificationToken);
  setFasterLoginTraits({ userId });
  if (loginCount === 0) resetDismissables();
  if (answer.email) await enableOnDeviceMeasurement(answer.email);

  const biometricType = await lookUp(
    'getBiometricType',
    'Local Authentication Unable to get biometric type',
    getBiometricType,
  );
  const userProducts = await lookUp(
    'getUserProducts',
    'Local Authentication Unable to get user products',
    getUserProducts,
  );

  // During the lookups, the user may have gone back, and another sign-in may have started.
  if (isCancelled?.() || CarvolinManager.getSessionId() !== sessionId) {
    throw new Error('The sign-in was called off');
  }
  if (signedUp) {
    await enterResumeOnboardingExperiment();
    trackEvent('Mobile Signup', { method: signupMethod ?? null, email: answer.email });
  } else {
    trackEvent('Mobile Login', { biometricsAccessible: biometricType ?? 'password' });
  }

  void fetchCohorts();
  void fetchPushEnabledStatus();
  void fetchBottomTabBarConfig();
  void sendDeviceTraits(userId);

  afterAuthentication({
    signedUp,
    dataSharingPreferences,
    userId,
    name: answer.name ?? null,
    sessionId,
    hasMasterAccountsLinked: answer.hasMasterAccountsLinked ?? false,
    needToEnablePushNotifications: shouldAskForNotificationPermission({
      status: pushNotificationStatus,
      lastSeen: sessionState.lastSeenEnablePushNotificationModal,
    }),
    requireAttributionSurvey: !userProducts?.products.velmorSignatureCard?.termsAccepted,
    showAboutUserScreen: signedUp,
    showSharedFinancesScreen: signedUp,
    showOnboardingInsightTeaser: signedUp,
    goalsOn: false,
    loginBiometricType: biometricType,
    userProducts: userProducts?.products ?? null,
    shouldEnterOnboarding: userProducts?.shouldEnterOnboarding ?? null,
  });
  onSuccessfulEmailLogin?.();
}
