import { DateTime } from 'luxon';
import type { FieldSpecification } from '../form/FieldSpecification';

interface Options {
  /** The message for an empty field. Without one it may stay empty. */
  required?: string | null | undefined;
  /** Dates are ISO texts. */
  initialValue?: string | null | undefined;
  minDate?: string | undefined;
  maxDate?: string | undefined;
  /** Refuses later dates, which the calendar alone leaves to whoever sets the value. */
  validateMaxDate?: boolean | undefined;
  /** Checks every change. Otherwise messages wait for the form to be submitted. */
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
