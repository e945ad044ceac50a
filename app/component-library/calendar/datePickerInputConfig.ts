import { DateTime } from 'luxon';
import type { FieldSpecification } from '../form/FieldSpecification';

/** How the form holds the date, however the field shows it. */
export const RAW_FORMAT = 'MM/dd/yyyy';

interface Options {
  /** The message for an empty field. Without one it may stay empty. */
  required?: string | null | undefined;
  /** In the form's own writing, month first. */
  initialValue?: string | null | undefined;
  /** An ISO date; later ones are refused. */
  maxDate?: string | undefined;
  /** A further check of the ISO date. */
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
