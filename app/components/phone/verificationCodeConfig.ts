/*
 * Defines the length of a verification code and the input settings that depend on it.
 */
import { Input } from '~/component-library';

export const VERIFICATION_CODE_LENGTH = 4;

/** Lets the keyboard suggest the code from the text message. */
export const TEXTED_CODE = {
  type: 'numeric',
  autoComplete: 'one-time-code',
  textContentType: 'oneTimeCode',
} as const;

export const verificationCodeConfig = () =>
  Input.Text.config({
    required: 'Please enter the code',
    maxLength: VERIFICATION_CODE_LENGTH,
    validateOnChange: false,
    validateOnBlur: false,
    // Returns false, meaning no error, for a complete code. The message spells out the number 4,
    // so change it together with the constant.
    extraValidate: (code) =>
      code.length !== VERIFICATION_CODE_LENGTH && 'Please enter a 4-digit code',
  });
