import type { FieldSpecification } from '../form/FieldSpecification';
import type { OptionValue, SelectOption } from './SelectOption';

interface Options<Value extends OptionValue> {
  options: readonly SelectOption<Value>[];
  /** The message if nothing is chosen. If absent, the field may stay empty. */
  required?: string | null | undefined;
  initialValue?: Value | null | undefined;
  /**
   * Called before the form stores the new value. `SelectInput` has its own `onChange`, which is
   * called afterwards.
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
 * Describes a select field to `useForm`. Each choice is validated immediately, so
 * `validateBeforeSubmit` has no effect.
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
