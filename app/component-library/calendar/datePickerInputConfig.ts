import { DateTime } from 'luxon';
import type { FieldSpecification } from '../form/FieldSpecification';

/** The format of the date in the form. The field may display another format. */
export const RAW_FORMAT = 'MM/dd/yyyy';

interface Options {
  /** The error message for an empty field. If missing, the field is optional. */
  required?: string | null | undefined;
  /** A date in `RAW_FORMAT`, such as `03/05/2024`. */
  initialValue?: string | null | undefined;
  /** An ISO date. Later dates are errors. */
  maxDate?: string | undefined;
  /**
   * An additional check of the ISO date. Returns an error message, or nothing if the date is valid.
   */
  extraValidate?: ((value: string) => string | null | undefined) | undefined;
}

export interface DatePickerFormProps {
  value: string | null;
  required?: boolean | undefined;
  error?: string | null | undefined;
  onChange: (text: string) => void;
}

export function datePickerInputConfig({
  required,
  initialValue,
  maxDate,
  extraValidate,
}: Options = {}): FieldSpecification<string | null, string | null, DatePickerFormProps> {
  return {
    serialize: (value) => value,
    deserialize: (text) => (text ? DateTime.fromFormat(text, RAW_FORMAT).toISODate() : null),
    initialValue: initialValue ?? null,
    validate: (value) => {
      if (!value) return required || null;
      if (maxDate && value > maxDate) return `Must be before ${maxDate}`;
      return extraValidate?.(value) || null;
    },
    toProps: (field) => ({
      required: Boolean(required),
      value: field.value,
      error: field.error,
      onChange: (text) => {
        field.updateError(null);
        field.update(text);
      },
    }),
  };
}
