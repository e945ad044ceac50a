import { formatPhoneNumber } from '~/utilities/text/formatPhoneNumber';
import { isPhoneNumberValid } from './isPhoneNumberValid';
import { TextInput, type TextInputProps } from './TextInput';
import { textInputConfig, type TextInputConfigOptions } from './textInputConfig';

/**
 * Formats a stored phone number as if it were typed, because the API returns most numbers as plain
 * digits.
 */
const toShown = (text: string | null | undefined) =>
  text && isPhoneNumberValid(text) ? formatPhoneNumber(text) : text;

const config = (options: TextInputConfigOptions = {}) =>
  textInputConfig({
    ...options,
    initialValue: toShown(options.initialValue),
    extraValidate: (text) =>
      isPhoneNumberValid(text) ? options.extraValidate?.(text) : 'Phone number is invalid',
  });

export const PhoneNumberInput = /* @__PURE__ */ Object.assign(
  (props: TextInputProps) => <TextInput type="phone" {...props} />,
  { config },
);
