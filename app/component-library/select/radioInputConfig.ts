import type { FieldSpecification } from '../form/FieldSpecification';
import type { OptionValue, SelectOption } from './SelectOption';

interface Options<Value extends OptionValue> {
  options: readonly SelectOption<Value>[];
  /** The error message if the user chooses nothing. If absent, the field is optional. */
  required?: string | null | undefined;
  initialValue?: Value | null | undefined;
  /**
   * Called before the form stores the new value. To run code afterwards, use the `onChange` of
   * `RadioInput`.
   */
  onChange?: ((value: Value) => void) | undefined;
}

export interface RadioFormProps<Value extends OptionValue = OptionValue> {
  value: Value | null;
  options: readonly SelectOption<Value>[];
  required?: boolean | undefined;
  error?: string | null | undefined;
  onChange: (value: Value) => void;
}

export function radioInputConfig<Value extends OptionValue>({
  options,
  required,
  initialValue,
  onChange,
}: Options<Value>): FieldSpecification<Value | null, Value | null, RadioFormProps<Value>> {
  const validate = (value: Value | null) => (value ? null : required || null);
  return {
    serialize: (value) => value,
    deserialize: (value) => value,
    initialValue: initialValue ?? null,
    validate,
    toProps: (field) => ({
      value: field.value,
      options,
      required: Boolean(required),
      error: field.error,
      onChange: (next) => {
        onChange?.(next);
        field.updateError(validate(next));
        field.update(next);
      },
    }),
  };
}
