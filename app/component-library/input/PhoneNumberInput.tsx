import { isPhoneNumberValid } from './isPhoneNumberValid';
import { TextInput, type TextInputProps } from './TextInput';
import { textInputConfig, type TextInputConfigOptions } from './textInputConfig';

const config = (options: TextInputConfigOptions = {}) =>
  textInputConfig({
    ...options,
    extraValidate: (text) =>
      isPhoneNumberValid(text) ? options.extraValidate?.(text) : 'Phone number is invalid',
  });

export const PhoneNumberInput = /* @__PURE__ */ Object.assign(
  (props: TextInputProps) => <TextInput type="phone" {...props} />,
  { config },
);
