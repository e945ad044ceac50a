import { useEffect, useEffectEvent, useRef } from 'react';
import { VERIFICATION_CODE_LENGTH } from './verificationCodeConfig';

interface Options {
  verificationCode: string | null | undefined;
  handleSubmit: () => unknown;
  canSubmit: boolean;
  canVerifyCode: boolean;
}

/**
 * Submits the code as soon as it is complete. Submits it again only after the user has edited it,
 * because repeated tries would use up all attempts.
 */
export function useVerificationAutoSubmit(options: Options): void {
  const { verificationCode: code, handleSubmit, canSubmit, canVerifyCode } = options;
  const submitted = useRef<string>(null);
  const submit = useEffectEvent(() => void handleSubmit());
  useEffect(() => {
    if (code?.length !== VERIFICATION_CODE_LENGTH) submitted.current = null;
    else if (canSubmit && canVerifyCode && submitted.current !== code) {
      submitted.current = code;
      submit();
    }
  }, [code, canSubmit, canVerifyCode]);
}
