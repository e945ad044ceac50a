/*
 * Runs the flow as a small state machine with one form per stage. A valid known number starts at
 * `confirm`, otherwise the flow starts at `input`. Both lead to `verify` and then `tos`, but
 * confirming a number that is already verified skips the code. The number travels inside the
 * stage, so the terms pass on exactly the one that was confirmed or checked.
 */
import { useState } from 'react';
import { isPhoneNumberValid } from '~/component-library';
import { useVerifyPhoneNumber } from '~/components/phone/useVerifyPhoneNumber';
import { OnboardingConsent } from './OnboardingConsent';
import { PhoneNumberConfirmationForm } from './PhoneNumberConfirmationForm';
import { PhoneNumberInputForm } from './PhoneNumberInputForm';
import { PhoneNumberVerificationForm } from './PhoneNumberVerificationForm';

interface Props {
  mobilePhoneNumber?: string | null | undefined;
  mobilePhoneNumberVerified: boolean;
  /** Receives the verified number after the user has accepted the terms. */
  onContinue: (phoneNumber: string) => unknown;
}

/**
 * Every stage except `input` carries a number, so the type rules out checking a code without one.
 */
type Stage =
  { stage: 'input' } | { stage: 'confirm' | 'verify' | 'tos'; mobilePhoneNumber: string };

/**
 * The user confirms or enters a phone number, types the code that is sent to it, and accepts the
 * terms.
 */
export function PhoneNumberVerification(props: Props) {
  const { mobilePhoneNumber: known, mobilePhoneNumberVerified, onContinue } = props;
  // The initial stage is worked out from the props at mounting; later changes to them do not move
  // the user.
  const [now, setStage] = useState<Stage>(
    known && isPhoneNumberValid(known)
      ? { stage: 'confirm', mobilePhoneNumber: known }
      : { stage: 'input' },
  );
  const { sendCode } = useVerifyPhoneNumber({ verificationCategory: 'ChatBot' });
  const verify = (mobilePhoneNumber: string) => setStage({ stage: 'verify', mobilePhoneNumber });
  const askForTerms = (mobilePhoneNumber: string) => setStage({ stage: 'tos', mobilePhoneNumber });

  const confirm = async (number: string) => {
    if (mobilePhoneNumberVerified) askForTerms(number);
    else {
      // After a failed request the stage stays at `confirm`, where the user can press the button
      // again.
      await sendCode(number).then(
        () => verify(number),
        () => {},
      );
    }
  };

  switch (now.stage) {
    case 'confirm':
      return (
        <PhoneNumberConfirmationForm
          mobilePhoneNumber={now.mobilePhoneNumber}
          onContinue={confirm}
          onUpdate={() => setStage({ stage: 'input' })}
        />
      );
    case 'input':
      // Passes `verify` and not `confirm`, because `mobilePhoneNumberVerified` describes the known
      // number and says nothing about a new one.
      return <PhoneNumberInputForm mobilePhoneNumber={known} onSubmit={verify} />;
    case 'verify':
      return (
        <PhoneNumberVerificationForm
          mobilePhoneNumber={now.mobilePhoneNumber}
          onSuccess={() => askForTerms(now.mobilePhoneNumber)}
        />
      );
    case 'tos':
      return <OnboardingConsent onContinue={() => onContinue(now.mobilePhoneNumber)} />;
  }
}
