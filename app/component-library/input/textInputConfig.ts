/*
 * Turns the options of a text field into what a form needs: a start value, a check and the props
 * for the input. The check runs on changes and on blur unless an option turns it off, and its
 * result goes to `field.updateError`, with null for a valid text. On a change, the check comes
 * first, and then the form receives the transformed text.
 */
import type { FieldSpecification } from '../form/FieldSpecification';

export interface TextInputConfigOptions {
  /** The message for an empty field. If absent, the field may stay empty. */
  required?: string | null | undefined;
  initialValue?: string | null | undefined;
  validateOnChange?: boolean | undefined;
  validateOnBlur?: boolean | undefined;
  /** An additional check for texts that are not empty. */
  extraValidate?: ((value: string) => string | null | undefined | false) | undefined;
  validateBeforeSubmit?: boolean | undefined;
  onSubmitEditing?: (() => void) | undefined;
  serialize?: ((value: string) => string) | undefined;
  deserialize?: ((text: string) => string) | undefined;
  onInvalid?: (() => void) | undefined;
  minLength?: number | undefined;
  maxLength?: number | undefined;
  /** Changes a typed text before the form stores it. */
  valueTransform?: ((text: string) => string) | undefined;
}

export interface TextFormProps {
  value: string;
  required?: boolean | undefined;
  error?: string | null | undefined;
  onChange: (text: string) => void;
  onBlur?: (() => void) | undefined;
  onSubmitEditing?: (() => void) | undefined;
  maxLength?: number | undefined;
}

const identity = (text: string) => text;

function findProblem(value: string, options: TextInputConfigOptions): string | null {
  const { required, minLength, maxLength, extraValidate } = options;
  // An empty text never reaches the length checks, so a field without `required` and with a
  // `minLength` of 4 accepts an empty text but not `abc`.
  if (value === '') return required || null;
  if (minLength !== undefined && value.length < minLength) {
    return `Please input at least ${minLength} characters`;
  }
  if (maxLength !== undefined && value.length > maxLength) {
    return `Please input no more than ${maxLength} characters`;
  }
  // Turns `undefined`, `false` and an empty message into null, because `validate` compares the
  // result with null to detect a problem.
  return extraValidate?.(value) || null;
}

/**
 * Describes a text field to `useForm`. `PhoneNumberInput` and others call this function, and add
 * their own checks.
 */
export function textInputConfig(
  options: TextInputConfigOptions = {},
): FieldSpecification<string, string, TextFormProps> {
  const { serialize = identity, deserialize = identity, valueTransform = identity } = options;
  const validate = (value: string): string | null => {
    const problem = findProblem(value, options);
    // Runs at each failed check, so a user who types several invalid texts in a row can trigger it
    // on each key.
    if (problem !== null) options.onInvalid?.();
    return problem;
  };
  return {
    serialize,
    deserialize,
    initialValue: options.initialValue ?? '',
    validate,
    validateBeforeSubmit: options.validateBeforeSubmit,
    toProps: (field) => ({
      value: field.value,
      required: Boolean(options.required),
      error: field.error,
      onSubmitEditing: options.onSubmitEditing,
      maxLength: options.maxLength,
      onBlur: () => {
        // Only an explicit `false` turns this check off. If the option is absent, the check runs.
        if (options.validateOnBlur !== false) field.updateError(validate(field.value));
      },
      onChange: (text) => {
        if (options.validateOnChange !== false) field.updateError(validate(deserialize(text)));
        field.update(valueTransform(text));
      },
    }),
  };
}
