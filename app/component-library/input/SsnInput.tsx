/*
 * Adds a check for Social Security numbers to the configuration of a text field. The check accepts
 * either a whole number with dashes or its last four digits, depending on the maximum length, and
 * the environment decides which whole numbers pass. The caller's own check runs only after this
 * one has let the text through.
 */
import { getCurrentEnvironment } from '~/config/getCurrentEnvironment';
import { TextInput, type TextInputProps } from './TextInput';
import { textInputConfig, type TextInputConfigOptions } from './textInputConfig';
import { VELMOR_LOANS_TEST_SSN_VALUES } from './VELMOR_LOANS_TEST_SSN_VALUES';

const FULL_LENGTH = 11;
const LAST_DIGITS = 4;

const LAST_FOUR = /^(?!0000)\d{4}$/;
/**
 * `123-45-6789` matches, while `000-45-6789`, `923-45-6789` and `123-00-6789` do not, nor does a
 * number without dashes.
 */
const ISSUED = /^(?!000|666|9)\d{3}-(?!00)\d{2}-(?!0000)\d{4}$/;
/**
 * Matches Social Security numbers that no person has. Test systems expect these, so that nobody
 * enters a real one.
 */
const NEVER_ISSUED = /^666-(?!00)\d{2}-(?!0000)\d{4}$/;

function isValid(text: string, maxLength: number): boolean {
  const isProduction = getCurrentEnvironment() === 'production';
  // Listed test values skip the format checks below, whatever the maximum length is.
  if (!isProduction && VELMOR_LOANS_TEST_SSN_VALUES.includes(text)) return true;
  if (maxLength === LAST_DIGITS) return LAST_FOUR.test(text);
  // The two patterns exclude each other: `666-12-3456` passes outside production only, and
  // `123-45-6789` in production only.
  return (isProduction ? ISSUED : NEVER_ISSUED).test(text);
}

const config = (options: TextInputConfigOptions = {}) =>
  textInputConfig({
    ...options,
    extraValidate: (text) =>
      !options.required || isValid(text, options.maxLength ?? FULL_LENGTH)
        ? options.extraValidate?.(text)
        : 'SSN is invalid',
  });

export const SsnInput = /* @__PURE__ */ Object.assign(
  (props: TextInputProps) => <TextInput type="ssn" {...props} />,
  { config },
);
