/*
 * Provides a text field for e-mail addresses, whose check comes before the caller's own.
 */
import { validateEmail } from '~/utilities/text/validateEmail';
import { TextInput, type TextInputProps } from './TextInput';
import { textInputConfig, type TextInputConfigOptions } from './textInputConfig';

const config = (options: TextInputConfigOptions = {}) =>
  textInputConfig({
    ...options,
    // The caller's `extraValidate` runs only once the address has passed, so it needn't handle
    // malformed ones.
    extraValidate: (text) =>
      validateEmail(text) ? options.extraValidate?.(text) : 'Email is invalid',
  });

export const EmailInput = /* @__PURE__ */ Object.assign(
  (props: TextInputProps) => <TextInput type="email" {...props} />,
  { config },
);
