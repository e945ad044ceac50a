import { DateTime } from 'luxon';
import type { FieldSpecification } from '../form/FieldSpecification';

interface Options {
  /** The error message for an empty field. If missing, the field is optional. */
  required?: string | null | undefined;
  /** An ISO date, as are `minDate` and `maxDate`. */
  initialValue?: string | null | undefined;
  minDate?: string | undefined;
  maxDate?: string | undefined;
  /**
   * Whether a date after `maxDate` is an error. The calendar does not offer such a date, but
   * `initialValue` may be one.
   */
  validateMaxDate?: boolean | undefined;
  /**
   * Whether each change is validated at once. If false, errors appear only when the form is
   * submitted.
   */
  validateBeforeSubmit?: boolean | undefined;
}

export interface DateFormProps {
  value: string;
  required?: boolean | undefined;
  error?: string | null | undefined;
  minDate?: string | undefined;
  maxDate?: string | undefined;
  onChange: (value: string) => void;
}

const isLater = (value: string, limit: string) => DateTime.fromISO(value) > DateTime.fromISO(limit);

export function dateInputConfig({
  required,
  initialValue,
  minDate,
  maxDate,
  validateMaxDate = false,
  validateBeforeSubmit,
}: Options = {}): FieldSpecification<string, string, DateFormProps> {
  const validate = (value: string): string | null => {
    if (!value) return required || null;
    const isTooLate = validateMaxDate && maxDate !== undefined && isLater(value, maxDate);
    return isTooLate ? `Must be before ${maxDate}` : null;
  };
  return {
    serialize: (value) => value,
    deserialize: (value) => value,
    initialValue: initialValue ?? '',
    validate,
    validateBeforeSubmit,
    toProps: (field) => ({
      minDate,
      maxDate,
      required: Boolean(required),
      value: field.value,
      error: field.error,
      onChange: (value) => {
        field.updateError(validateBeforeSubmit ? validate(value) : null);
        field.update(value);
      },
    }),
  };
}
