/*
 * Lets a new user enroll in the chatbot during onboarding, on an introduction, a page for the
 * phone number and a summary. All three pages belong to the single step `chatbotBetaInitial`, so
 * moving between them does not complete it. The step ends from the summary, or earlier if the user
 * skips on one of the first two pages. The number and the result of the enrollment are kept in the
 * store and not passed as route parameters.
 */
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { HeaderButton_Deprecated, ScreenLoader } from '~/component-library';
import { handleMutationError } from '~/graphql/handleMutationError';
import { enrollUser } from '~/mutations/agent/chatBot/enrollUser';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { OnboardingChatbotBetaInitial } from '~/screens/agent/beta/OnboardingChatbotBetaInitial';
import { OnboardingChatbotBetaSummary } from '~/screens/agent/beta/OnboardingChatbotBetaSummary';
import { OnboardingChatbotBetaVerifyPhone } from '~/screens/agent/beta/OnboardingChatbotBetaVerifyPhone';
import { OnboardingStep } from '~/state/slices/onboarding/OnboardingStep';
import { updateChatbotCarrierEligibility } from '~/state/slices/onboarding/updateChatbotCarrierEligibility';
import { updateChatbotPhoneNumber } from '~/state/slices/onboarding/updateChatbotPhoneNumber';
import { useReduxDispatch } from '~/state/store/useReduxDispatch';
import { logger } from '~/utilities/logger/logger';
import { openStepAfter } from './handleNextStep';
import { endStep, leave, navigateOf, type StepScreen } from './leaveStep';
import { backArrow } from './questionSteps';
import { step } from './stepFrame';

const currentStep = OnboardingStep.chatbotBetaInitial;

function VerifyNumber(screen: StepScreen) {
  const [loading, setLoading] = useState(false);
  const dispatch = useReduxDispatch();

  async function enroll(mobilePhoneNumber: string) {
    // Stored before the request, so the number is kept even if the enrollment fails.
    updateChatbotPhoneNumber(mobilePhoneNumber);
    setLoading(true);
    try {
      const { data } = await enrollUser({
        mobilePhoneNumber,
        channelName: 'twilio_rcs',
        entryPoint: 'new_user_onboarding',
      });
      // Only the result 'Enrolled' counts as eligible. Any other result, or a response without
      // data, stores `false` and still opens the summary. The store is updated first, so the
      // result is there when the summary opens.
      dispatch(updateChatbotCarrierEligibility(data?.chatBotEnrollUser?.result === 'Enrolled'));
      await leave(screen, () => screen.navigation.navigate(Route.Onboarding_ChatbotBetaSummary));
    } catch (error) {
      // Does not open the summary, because it would say that the user's carrier is not supported.
      // The request may have failed for another reason.
      const errorMessage = error instanceof Error ? error.message : String(error);
      trackEvent('Chat Bot Onboarding Enrollment Error', { errorMessage });
      logger.error('Failed to enroll user in chat bot experience', { error });
      handleMutationError(error);
    } finally {
      // Runs after success and failure alike, so the loader does not stay over the page when the
      // user has to try again.
      setLoading(false);
    }
  }

  return (
    <>
      <OnboardingChatbotBetaVerifyPhone onContinue={enroll} />
      <ScreenLoader loading={loading} />
    </>
  );
}

/**
 * Pressing 'Maybe later' does not skip at once. The user leaves only when the modal calls
 * `onContinue`, and `openStepAfter` then continues from `currentStep`, which passes over the
 * summary.
 */
function askToSkip(screen: StepScreen): void {
  trackEvent('Onboarding Chatbot Beta Skipped', {
    screen: 'Route.Onboarding_ChatbotBetaVerifyNumber',
  });
  void openModal(Route.AppModal_OnboardingChatbotBeta, {
    onContinue: () =>
      void leave(screen, () => openStepAfter({ navigate: navigateOf(screen), currentStep })),
  });
}

export const agentBetaSteps = [
  step(Route.Onboarding_ChatbotBetaInitial, (screen) => (
    <OnboardingChatbotBetaInitial
      onContinue={() => screen.navigation.navigate(Route.Onboarding_ChatbotBetaVerifyNumber)}
      onSkip={() => endStep(screen, currentStep)}
    />
  )),
  step(Route.Onboarding_ChatbotBetaVerifyNumber, VerifyNumber, {
    options: (screen) => ({
      headerLeft: backArrow(screen),
      headerRight: () => (
        <HeaderButton_Deprecated label="Maybe later" onPress={() => askToSkip(screen)} />
      ),
    }),
  }),
  step(Route.Onboarding_ChatbotBetaSummary, (screen) => (
    <OnboardingChatbotBetaSummary onContinue={() => endStep(screen, currentStep)} />
  )),
];
