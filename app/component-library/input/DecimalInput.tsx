/*
 * Provides a text field for decimal numbers, whose form value is a number or null while the user
 * edits a string. `config` converts between the two and checks both, since the number alone can't
 * show what was typed.
 */
import { shiftDecimal } from '~/utilities/money/shiftDecimal';
import type { FieldSpecification } from '../form/FieldSpecification';
import { numberFormProps } from './numberFormProps';
import { TextInput, type TextInputProps } from './TextInput';
import type { TextFormProps } from './textInputConfig';

interface Options {
  required?: string | null | undefined;
  initialValue?: number | null | undefined;
  validateOnChange?: boolean | undefined;
  validateOnBlur?: boolean | undefined;
  extraValidate?: ((value: number) => string | null | undefined | false) | undefined;
}

/**
 * Reads the number at the start of the text, so `12.5abc` gives 12.5; text that starts with no
 * number gives null.
 */
function deserialize(text: string): number | null {
  const number = parseFloat(text);
  return Number.isFinite(number) ? number : null;
}

/** Whether a number has so many digits that JavaScript might round it. */
const isTooLong = (text: string) => text.replace(/^[0.]+|\D/g, '').length > 15;

function config(options: Options = {}): FieldSpecification<number | null, string, TextFormProps> {
  const validate = (value: number | null, text: string): string | null => {
    // Must come first: empty text also has a null value, and would be reported as invalid even in
    // an optional field.
    if (text === '') return options.required || null;
    // For example, `0.1234567890123456` has 16 digits after its leading zero and is rejected.
    if (value === null || isTooLong(text)) return 'Enter a valid number';
    return (value && options.extraValidate?.(value)) || null;
  };
  return {
    serialize: (value) => (value === null ? '' : shiftDecimal(value, 0)),
    deserialize,
    initialValue: options.initialValue ?? null,
    validate,
    toProps: (field) =>
      numberFormProps(field, options, (text) => validate(deserialize(text), text)),
  };
}

export const DecimalInput = /* @__PURE__ */ Object.assign(
  (props: TextInputProps) => <TextInput type="decimal" {...props} />,
  { config },
);
