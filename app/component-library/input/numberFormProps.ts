import type { Field } from '../form/FieldSpecification';
import type { TextFormProps } from './textInputConfig';

interface Options {
  required?: string | null | undefined;
  validateOnChange?: boolean | undefined;
  validateOnBlur?: boolean | undefined;
}

/**
 * Returns the properties of a text field that contains a number. `validate` returns the error
 * message for a typed text, or null.
 */
export const numberFormProps = (
  field: Field<string>,
  options: Options,
  validate: (text: string) => string | null,
): TextFormProps => ({
  value: field.value,
  required: Boolean(options.required),
  error: field.error,
  onBlur: () => {
    if (options.validateOnBlur !== false) field.updateError(validate(field.value));
  },
  onChange: (text) => {
    if (options.validateOnChange !== false) field.updateError(validate(text));
    field.update(text);
  },
});
