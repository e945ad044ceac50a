import { useRef, useState } from 'react';
import { Toast } from '~/component-library';
import { handleMutationError } from '~/graphql/handleMutationError';
import { verifyPhoneNumberAttempt } from '~/mutations/phone/verifyPhoneNumberAttempt';
import { verifyPhoneNumberConfirm } from '~/mutations/phone/verifyPhoneNumberConfirm';
import { useBusy } from '~/utilities/react/useBusy';
import { describeVerificationError, type VerificationStep } from './describeVerificationError';

interface Options {
  phoneNumber?: string | null | undefined;
  verificationCategory: string;
  onVerificationSuccess?: ((phoneNumber: string) => unknown) | undefined;
  /** Receives an error message for the user. Without this function, an alert shows the message. */
  onVerificationError?: ((message: string) => void) | undefined;
}

/** Verifies the user's phone number with a code that they receive as a text message. */
export function useVerifyPhoneNumber(options: Options) {
  const { phoneNumber, verificationCategory, onVerificationSuccess, onVerificationError } = options;
  const [isSending, setIsSending] = useState(false);
  const [isVerifying, run] = useBusy();
  const [verifiedNumber, setVerifiedNumber] = useState<string>();
  const sending = useRef<Promise<void>>(null);
  const isVerificationComplete = verifiedNumber !== undefined && verifiedNumber === phoneNumber;

  const report = (step: VerificationStep, error: unknown) => {
    const message = describeVerificationError(step, error);
    if (onVerificationError) onVerificationError(message);
    else handleMutationError(error, { alertMessage: message });
  };

  const send = async (to: string) => {
    setIsSending(true);
    try {
      await verifyPhoneNumberAttempt({ phoneNumber: to });
    } catch (error) {
      report('send', error);
      throw error;
    } finally {
      sending.current = null;
      setIsSending(false);
    }
  };

  /** Sends the user a code. If that fails, shows an error message and rejects. */
  const sendCode = (to: string): Promise<void> => (sending.current ??= send(to));

  const resendCode = (): void => {
    if (!phoneNumber || sending.current) return;
    sendCode(phoneNumber).then(
      () => Toast.show({ variant: 'success', description: 'We sent you a new code.' }),
      () => {},
    );
  };

  const isAccepted = async (number: string, code: string) => {
    try {
      await verifyPhoneNumberConfirm({ phoneNumber: number, code, verificationCategory });
      setVerifiedNumber(number);
      return true;
    } catch (error) {
      report('check', error);
      return false;
    }
  };

  /**
   * Submits a code. If the code is accepted but `onVerificationSuccess` fails, the next call
   * repeats only this callback, because each code works only once.
   */
  const verifyCode = async (code: string): Promise<void> => {
    if (!phoneNumber) return;
    await run(async () => {
      if (isVerificationComplete || (await isAccepted(phoneNumber, code))) {
        await onVerificationSuccess?.(phoneNumber);
      }
    });
  };

  return {
    canSendCode: !isSending,
    sendCode,
    resendCode,
    verifyCode,
    canVerifyCode: Boolean(phoneNumber) && !isVerifying,
    isVerificationComplete,
    isVerifying,
  };
}
