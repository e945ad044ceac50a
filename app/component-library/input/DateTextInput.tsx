import { DateTime } from 'luxon';
import type { FieldSpecification } from '../form/FieldSpecification';
import { parseDate } from './parseDate';
import { TextInput, type TextInputProps } from './TextInput';
import {
  type TextFormProps,
  textInputConfig,
  type TextInputConfigOptions,
} from './textInputConfig';

interface Options extends Omit<
  TextInputConfigOptions,
  'extraValidate' | 'serialize' | 'deserialize'
> {
  /** The limits as ISO dates, such as `2026-12-31`. */
  minDate?: string | null | undefined;
  maxDate?: string | null | undefined;
  validateDate?: ((date: DateTime) => string | null | undefined | false) | undefined;
}

const EARLIEST = '1500-01-01';
const LATEST = '2500-01-01';
const INVALID = 'Date is invalid';

const serialize = (isoDate: string) => {
  const date = DateTime.fromISO(isoDate);
  return date.isValid ? date.toFormat('MM/dd/yyyy') : isoDate;
};

const deserialize = (text: string) => parseDate(text).toISODate() ?? '';

function config(options: Options = {}): FieldSpecification<string, string, TextFormProps> {
  const { minDate, maxDate, validateDate } = options;

  const extraValidate = (text: string) => {
    const typed = parseDate(text);
    // Reads ISO dates, too, but not with `DateTime.fromISO`, because that function accepts `12` as
    // 12 o'clock today.
    const date = typed.isValid ? typed : DateTime.fromFormat(text, 'yyyy-MM-dd');
    const day = date.toISODate();
    if (day === null || day < (minDate ?? EARLIEST) || day > (maxDate ?? LATEST)) return INVALID;
    return validateDate?.(date);
  };
  const specification = textInputConfig({ ...options, extraValidate, serialize, deserialize });
  return {
    ...specification,
    // If the text is no date, the field's value is empty. Without this error, submitting an
    // optional field would discard the text.
    validate: (value, text) =>
      specification.validate(value, text) ?? (value === '' && text ? INVALID : null),
  };
}

export const DateTextInput = /* @__PURE__ */ Object.assign(
  (props: TextInputProps) => <TextInput type="dateText" placeholder="MM/DD/YYYY" {...props} />,
  { config },
);
