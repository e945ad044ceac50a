import { useEffect, useEffectEvent, useRef } from 'react';
import { VERIFICATION_CODE_LENGTH } from './verificationCodeConfig';

interface Options {
  verificationCode: string | null | undefined;
  handleSubmit: () => unknown;
  canSubmit: boolean;
  canVerifyCode: boolean;
}

/**
 * Submits each complete code only once, because a rejected code would otherwise be sent repeatedly
 * and use up all attempts.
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
