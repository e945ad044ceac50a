/*
 * Turns the server's answer about the viewer into one of three next steps and performs none of
 * them itself. Onboarding is tested first, and its inputs come from the survey check and the
 * reason builder. Only if onboarding is not due does the choice fall between the push prompt and
 * the pop-ups. The caller acts on `kind`, and finds `inputs` only with 'onboarding'.
 */
import type { EnterOnboardingIfNeededQuery } from './EnterOnboardingIfNeeded.generated';

type Viewer = NonNullable<EnterOnboardingIfNeededQuery['viewer']>;

const SURVEY = 'onboarding_survey_completed';
const SURVEY_OUTCOMES = ['completed', 'skipped'];

/** Returns the reason for entering onboarding, in the form that analytics expects. */
export function getEnterOnboardingReason(
  shouldEnterVelmorMoneyOnboarding: string | null | undefined,
  resumeOnboarding: boolean,
): string {
  // The server's reason wins over `resumeOnboarding` if both are present. For example,
  // 'velmorMoneyX' becomes 'shouldEnterVelmorMoneyOnboarding_velmorMoneyX'.
  if (shouldEnterVelmorMoneyOnboarding?.startsWith('velmor')) {
    return `shouldEnterVelmorMoneyOnboarding_${shouldEnterVelmorMoneyOnboarding}`;
  }
  return resumeOnboarding ? 'resume_onboarding' : 'unknown';
}

function requiresAttributionSurvey({ dismissibles, products }: Viewer): boolean {
  // A missing list does not require the survey, but an empty list does, because then no outcome is
  // recorded in it.
  if (!dismissibles) return false;
  const isAnswered = dismissibles.some(
    ({ stepName, outcome }) => stepName === SURVEY && SURVEY_OUTCOMES.includes(outcome ?? ''),
  );
  return !isAnswered && !products?.velmorSignatureCard?.termsAccepted;
}

type Decision =
  | {
      kind: 'onboarding';
      inputs: {
        hasMasterAccountsLinked: boolean;
        needToEnablePushNotifications: boolean;
        requireAttributionSurvey: boolean;
        goalsOn: false;
        requireActivateVelmorMoney: boolean;
        reason: string;
      };
    }
  | { kind: 'pushPrompt' }
  | { kind: 'popups' };

/**
 * Decides what the user sees after home has opened: onboarding, the prompt for push notifications,
 * or the pop-ups.
 */
export function decideOnboarding(
  viewer: Viewer,
  needToEnablePushNotifications: boolean,
  resumeOnboarding: boolean,
): Decision {
  const serverReason = viewer.shouldEnterVelmorMoneyOnboarding;
  const termsAccepted = Boolean(viewer.products?.velmorMoney?.termsAccepted);
  // The prefix is narrower here than in `getEnterOnboardingReason`: a reason such as 'velmorX'
  // does not start onboarding without `resumeOnboarding`.
  if (serverReason?.startsWith('velmorMoney') || resumeOnboarding) {
    // `hasMasterAccountsLinked` becomes true only if the server gave no reason, so that
    // `resumeOnboarding` alone led here.
    return {
      kind: 'onboarding',
      inputs: {
        hasMasterAccountsLinked: !serverReason,
        needToEnablePushNotifications,
        requireAttributionSurvey: requiresAttributionSurvey(viewer),
        goalsOn: false,
        requireActivateVelmorMoney: !termsAccepted,
        reason: getEnterOnboardingReason(serverReason, resumeOnboarding),
      },
    };
  }
  return { kind: termsAccepted && needToEnablePushNotifications ? 'pushPrompt' : 'popups' };
}
