import type { AddressValidations } from '~/component-library/address/PostalAddress';
import {
  textInputConfig,
  type TextInputConfigOptions,
} from '~/component-library/input/textInputConfig';
import { selectInputConfig } from '~/component-library/select/selectInputConfig';
import type { AddressValue } from './AddressValue';
import { stateOptions } from './stateOptions';

interface Options {
  initialAddress?: AddressValue | null | undefined;
  /**
   * Lets the user also choose a military region, such as "Armed Forces of Europe", as the state.
   */
  allowAPOFPO?: boolean | undefined;
  extraValidations?: AddressValidations | undefined;
  validateBeforeSubmit?: { state?: boolean; zip?: boolean } | undefined;
  validateOnBlur?: boolean | undefined;
  validateOnChange?: boolean | undefined;
}

const REQUIRED = 'Required';

/** Configures a text field whose error disappears as soon as the user has typed a valid text. */
function textField(options: TextInputConfigOptions) {
  const { required, extraValidate } = options;
  const specification = textInputConfig({
    ...options,
    // Rejects a required text that contains only spaces, because the service would reject it only
    // after the user has left this screen.
    extraValidate: (text) => extraValidate?.(text) || (!text.trim() && required),
  });
  const toProps: typeof specification.toProps = (field) => {
    const props = specification.toProps(field);
    const onChange = (text: string) => {
      props.onChange(text);
      if (field.error) field.updateError(specification.validate(text, text));
    };
    return { ...props, onChange };
  };
  return { ...specification, toProps };
}

/** Creates the `inputs` of `useForm` for an `AddressInputGroup`. */
export function addressFormConfig({
  initialAddress,
  allowAPOFPO = false,
  extraValidations = {},
  validateBeforeSubmit = {},
  validateOnBlur = false,
  validateOnChange = false,
}: Options = {}) {
  const shared = { validateOnBlur, validateOnChange };
  return {
    address_line_1: textField({
      ...shared,
      required: REQUIRED,
      initialValue: initialAddress?.street,
      extraValidate: extraValidations.address_line_1,
    }),
    address_line_2: textField({
      ...shared,
      initialValue: initialAddress?.aptNo,
      extraValidate: extraValidations.address_line_2,
    }),
    city: textField({
      ...shared,
      required: REQUIRED,
      initialValue: initialAddress?.city,
      extraValidate: extraValidations.city,
    }),
    state: selectInputConfig<string>({
      options: stateOptions({ includeAPOFPO: allowAPOFPO }),
      required: REQUIRED,
      initialValue: initialAddress?.state,
      extraValidate: extraValidations.state,
      validateBeforeSubmit: validateBeforeSubmit.state,
    }),
    zip: textField({
      ...shared,
      required: REQUIRED,
      initialValue: initialAddress?.zip,
      extraValidate: extraValidations.zip,
      validateBeforeSubmit: validateBeforeSubmit.zip,
    }),
  };
}

export type AddressFormInputs = ReturnType<typeof addressFormConfig>;
