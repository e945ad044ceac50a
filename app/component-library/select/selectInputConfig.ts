import type { FieldSpecification } from '../form/FieldSpecification';
import type { OptionValue, SelectOption } from './SelectOption';

interface Options<Value extends OptionValue> {
  options: readonly SelectOption<Value>[];
  /** The error message if the user chooses nothing. If absent, the field is optional. */
  required?: string | null | undefined;
  initialValue?: Value | null | undefined;
  /**
   * Called before the form stores the new value. To run code afterwards, use the `onChange` of
   * `SelectInput`.
   */
  onChange?: ((value: Value | null) => void) | undefined;
  showSelectedIcon?: boolean | undefined;
  extraValidate?: ((value: string) => string | null | undefined) | undefined;
  validateBeforeSubmit?: boolean | undefined;
}

export interface SelectFormProps<Value extends OptionValue = OptionValue> {
  value: Value | null;
  options: readonly SelectOption<Value>[];
  required?: boolean | undefined;
  error?: string | null | undefined;
  showSelectedIcon?: boolean | undefined;
  onChange: (value: Value | null) => void;
}

/**
 * Describes a select field to `useForm`. The field validates each choice immediately, even without
 * `validateBeforeSubmit`.
 */
export function selectInputConfig<Value extends OptionValue>({
  options,
  required,
  initialValue,
  onChange,
  showSelectedIcon,
  extraValidate,
  validateBeforeSubmit,
}: Options<Value>): FieldSpecification<Value | null, Value | null, SelectFormProps<Value>> {
  const validate = (value: Value | null): string | null =>
    value ? extraValidate?.(String(value)) || null : required || null;
  return {
    serialize: (value) => value ?? null,
    deserialize: (value) => value ?? null,
    initialValue: initialValue ?? null,
    validate,
    validateBeforeSubmit,
    toProps: (field) => ({
      value: field.value,
      options,
      required: Boolean(required),
      error: field.error,
      showSelectedIcon,
      onChange: (next) => {
        onChange?.(next);
        field.updateError(validate(next));
        field.update(next);
      },
    }),
  };
}
