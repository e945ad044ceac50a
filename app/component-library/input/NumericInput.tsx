/*
 * Turns the digits typed into a field into a number for the form, and the form's value back into
 * text. `config` builds the specification that a form uses: one function derives the value from
 * the text, another checks the two together, and `toProps` passes both on to the field as a single
 * check of the text. A value stays text where a number would lose digits, and is null where the
 * text contains no usable digits.
 */
import type { FieldSpecification } from '../form/FieldSpecification';
import { numberFormProps } from './numberFormProps';
import { TextInput, type TextInputProps } from './TextInput';
import type { TextFormProps } from './textInputConfig';

interface Options {
  required?: string | null | undefined;
  initialValue?: number | string | null | undefined;
  validateOnChange?: boolean | undefined;
  validateOnBlur?: boolean | undefined;
  extraValidate?: ((value: number) => string | null | undefined | false) | undefined;
  /** Whether digits that begin with 0 are reported as text. As a number, `012` would become 12. */
  preserveZeros?: boolean | undefined;
  minLength?: number | undefined;
}

type Value = number | string | null;

const DIGITS = /^\d+$/;

function config(options: Options = {}): FieldSpecification<Value, string, TextFormProps> {
  const { required, extraValidate, preserveZeros, minLength } = options;

  const deserialize = (text: string): Value => {
    // Runs before the digit test, so `0a` is also returned as text here. `validate` still rejects
    // it, because it tests the text and not the value.
    if (preserveZeros && text.startsWith('0')) return text;
    if (!DIGITS.test(text)) return null;
    const number = Number(text);
    // Numbers with too many digits for JavaScript, such as long account numbers, stay text.
    return Number.isSafeInteger(number) ? number : text;
  };
  const validate = (value: Value, text: string): string | null => {
    // `required` is both the switch and the message: without it, an empty field is valid.
    if (text === '') return required || null;
    if (!DIGITS.test(text)) return required || 'Enter a valid number';
    if (minLength !== undefined && text.length < minLength) {
      return `Please input at least ${minLength} characters`;
    }
    const number = Number(value);
    // `||` turns false, undefined and an empty message into null, so the result is a message or
    // null.
    return (number !== 0 && extraValidate?.(number)) || null;
  };
  return {
    // Without the case for null, `String(null)` would show the word "null" in an empty field.
    serialize: (value) => (value === null ? '' : String(value)),
    deserialize,
    initialValue: options.initialValue ?? null,
    validate,
    toProps: (field) =>
      numberFormProps(field, options, (text) => validate(deserialize(text), text)),
  };
}

export const NumericInput = /* @__PURE__ */ Object.assign(
  (props: TextInputProps) => <TextInput type="numeric" {...props} />,
  { config },
);
