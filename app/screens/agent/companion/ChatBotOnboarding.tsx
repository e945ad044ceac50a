/*
 * Leads the user from an introduction through phone verification to the enrollment and shows how
 * it ended. There is no step counter: the screen follows from `outcome`, `isIntroduced` and the
 * query data, checked from the last step back to the first. `enrol` sets `outcome` when the
 * service answers; after an exception it stays unset, so the user remains at the verification and
 * can try again.
 */
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { ScreenLoader } from '~/component-library';
import { handleMutationError } from '~/graphql/handleMutationError';
import { useQuery } from '~/graphql/useQuery';
import { enrollUser } from '~/mutations/agent/chatBot/enrollUser';
import { showAlert } from '~/navigation/helpers/showAlert';
import { openMessagingApp } from '~/navigation/helpers/openMessagingApp';
import { logger } from '~/utilities/logger/logger';
import { PhoneNumberVerification } from '../phone/PhoneNumberVerification';
import { ChatBotOnboardingDocument } from './ChatBotOnboarding.generated';
import { Ineligibility } from './Ineligibility';
import { IntroScreen } from './IntroScreen';
import { OnboardingSuccess } from './OnboardingSuccess';

interface Props {
  channelName: string;
  skipIntro?: boolean;
  onRequestClose: () => void;
}

const FAILED = 'Enrollment failed';

/** Sets up the AI Companion, a chatbot, for a user who opened a link to it. */
export function ChatBotOnboarding({ channelName, skipIntro = false, onRequestClose }: Props) {
  // The query already runs during the introduction, so its data may be there by the time the
  // verification needs it.
  const [{ data }] = useQuery({ query: ChatBotOnboardingDocument, isEssential: true });
  const [isIntroduced, setIsIntroduced] = useState(skipIntro);
  const [outcome, setOutcome] = useState<{ result: string; message?: string | null }>();

  const enrol = async (mobilePhoneNumber: string) => {
    try {
      const answer = await enrollUser({ mobilePhoneNumber, channelName, entryPoint: 'deep_link' });
      // An answer without a payload still ends the setup: `Ineligibility` has no look for `FAILED`
      // and shows it only as the reason.
      setOutcome(answer.data?.chatBotEnrollUser ?? { result: FAILED });
    } catch (error) {
      trackEvent('Chat Bot Onboarding Enrollment Error', {
        errorMessage: (error as Error).message,
      });
      logger.error('Failed to enroll user in chat bot experience', { error });
      handleMutationError(error, { alertTitle: FAILED, alertMessage: 'Please try again.' });
    }
  };

  // Closes the flow only if the messages app has opened. Otherwise the success screen stays behind
  // the alert for another try.
  const openMessages = () =>
    openMessagingApp().then(onRequestClose, () =>
      showAlert({ title: 'Oops', message: 'Unable to open your messages app' }),
    );

  // Has to come before the general check of `outcome`, which would present a success as a refusal.
  if (outcome?.result === 'Enrolled') return <OnboardingSuccess onContinue={openMessages} />;
  if (outcome)
    return (
      <Ineligibility
        result={outcome.result}
        reason={outcome.message ?? FAILED}
        onContinue={onRequestClose}
      />
    );
  if (!isIntroduced) return <IntroScreen onContinue={() => setIsIntroduced(true)} />;
  // Checked after the introduction, so that slow data doesn't hold up that screen.
  if (!data?.viewer) return <ScreenLoader loading />;
  return (
    <PhoneNumberVerification
      mobilePhoneNumber={data.viewer.mobile_phone_number}
      mobilePhoneNumberVerified={data.viewer.didVerifyMobilePhone ?? false}
      onContinue={enrol}
    />
  );
}
