/*
 * Checks how the field configs validate, convert and format text. The rows pair a field made by a
 * config with a text, and `check` runs that text through `deserialize` and hands `validate` both
 * the value and the text, because a null value alone cannot tell an empty field from an unreadable
 * one. Later tests cover the way back from value to text, the handlers of a date field and stored
 * phone numbers. The environment is a mock, which the Social Security test sets for each row
 * before it builds a field.
 */
import type { Environment } from '~/config/environments';
import { getCurrentEnvironment } from '~/config/getCurrentEnvironment';
import type { FieldSpecification } from '../form/FieldSpecification';
import { Input } from './Input';
import { VELMOR_LOANS_TEST_SSN_VALUES } from './VELMOR_LOANS_TEST_SSN_VALUES';

// Jest hoists this call above the imports, so the configs get the mock too. The mock returns
// undefined until a test gives it a value.
jest.mock('~/config/getCurrentEnvironment', () => ({ getCurrentEnvironment: jest.fn() }));

const { Text } = Input;

/** Returns the field's error message for a typed text, or null if the text is valid. */
const check = <Value>(field: FieldSpecification<Value, string>, text: string) =>
  field.validate(field.deserialize(text), text);

/**
 * Serves both as the option and as the expected message, so a row shows whether the field reports
 * its own message or a built-in one.
 */
const required = 'Required';
/**
 * Fails for every value. A row that passes this check and still expects null therefore proves that
 * the field skipped it.
 */
const no = () => 'No';

// Amounts are in cents: `$99,999,999.99` is 9,999,999,999 and exceeds the default maximum of
// 2,147,483,647. The limits themselves are allowed, so `$5` passes with a maximum of 500, while
// `$4.99` is 499 and fails a minimum of 500. The cast at the end of the table is needed because
// the fields hold different types of value.
test.each([
  ['a required text field rejects an empty text', Text.config({ required }), '', required],
  [
    'an optional text field accepts an empty text and skips its extra check',
    Text.config({ extraValidate: no }),
    '',
    null,
  ],
  [
    'a text below the minimum length is rejected',
    Text.config({ minLength: 3 }),
    'ab',
    'Please input at least 3 characters',
  ],
  [
    'a text above the maximum length is rejected',
    Text.config({ maxLength: 3 }),
    'abcd',
    'Please input no more than 3 characters',
  ],
  ['a text that fails the extra check is rejected', Text.config({ extraValidate: no }), 'a', 'No'],
  ['an e-mail address is accepted', Text.Email.config(), 'Nora@Example.com', null],
  ['an incomplete e-mail address is rejected', Text.Email.config(), 'nora@', 'Email is invalid'],
  [
    'an e-mail address with many backslashes is rejected',
    Text.Email.config(),
    `a@[a:${'\\\\a'.repeat(5000)}`,
    'Email is invalid',
  ],
  ['a phone number is accepted', Text.PhoneNumber.config(), '(415) 555 0123', null],
  [
    'an incomplete phone number is rejected',
    Text.PhoneNumber.config(),
    '(415) 555',
    'Phone number is invalid',
  ],
  [
    'a phone number that fails the extra check is rejected',
    Text.PhoneNumber.config({ extraValidate: no }),
    '4155550123',
    'No',
  ],
  ['an amount is required by default', Text.Currency.config(), '', 'Invalid amount'],
  ['an optional amount may be missing', Text.Currency.config({ allowNull: true }), '', null],
  [
    'an amount with incomplete cents is rejected, even in an optional field',
    Text.Currency.config({ allowNull: true }),
    '$1.5',
    'Invalid amount',
  ],
  [
    'an amount that is too large for the API is rejected',
    Text.Currency.config(),
    '$99,999,999.99',
    'Must be at most $21,474,836.47',
  ],
  ['the maximum amount is accepted', Text.Currency.config({ maximum: 500 }), '$5', null],
  [
    'an amount below the minimum is rejected',
    Text.Currency.config({ minimum: 500 }),
    '$4.99',
    'Must be at least $5',
  ],
  [
    'if cents are always shown, the message about the minimum contains them',
    Text.Currency.config({ minimum: 500, centsMode: 'always' }),
    '$4.99',
    'Must be at least $5.00',
  ],
  [
    'the message of an extra check takes precedence over the message about the maximum amount',
    Text.Currency.config({ maximum: 1, extraValidate: no }),
    '$5',
    'No',
  ],
  ['a date without leading zeros is accepted', Text.Date.config(), '2/3/2026', null],
  ['an incomplete date is rejected', Text.Date.config(), '12', 'Date is invalid'],
  [
    'a required date field rejects an impossible date',
    Text.Date.config({ required }),
    '02/30/2026',
    required,
  ],
  [
    'an optional date field rejects an impossible date',
    Text.Date.config(),
    '02/30/2026',
    'Date is invalid',
  ],
  [
    'a date after the maximum is rejected',
    Text.Date.config({ maxDate: '2026-01-01' }),
    '01/02/2026',
    'Date is invalid',
  ],
  ['the maximum date is accepted', Text.Date.config({ maxDate: '2026-01-01' }), '01/01/2026', null],
  [
    'a date that fails the extra check is rejected',
    Text.Date.config({ validateDate: no }),
    '01/01/2026',
    'No',
  ],
  [
    'a decimal number that fails the extra check is rejected',
    Text.Decimal.config({ extraValidate: no }),
    '4.5',
    'No',
  ],
  [
    'the extra check of a decimal number is skipped for 0',
    Text.Decimal.config({ extraValidate: no }),
    '0',
    null,
  ],
  [
    'a required decimal field rejects an empty text',
    Text.Decimal.config({ required }),
    '',
    required,
  ],
  [
    'a decimal point without digits is rejected',
    Text.Decimal.config(),
    '.',
    'Enter a valid number',
  ],
  [
    'a decimal number with more digits than JavaScript can store is rejected',
    Text.Decimal.config(),
    '1234567890123456',
    'Enter a valid number',
  ],
  [
    'leading zeros count toward the minimum length of a number',
    Text.Numeric.config({ minLength: 3 }),
    '012',
    null,
  ],
  ['a number with letters is rejected', Text.Numeric.config(), '12a', 'Enter a valid number'],
  [
    'a required number field rejects letters with the message for an empty field',
    Text.Numeric.config({ required }),
    '12a',
    required,
  ],
  [
    'a number below the minimum length is rejected',
    Text.Numeric.config({ minLength: 4 }),
    '123',
    'Please input at least 4 characters',
  ],
] as [string, FieldSpecification<unknown, string>, string, string | null][])(
  'the validation of a text field: %s',
  (_, field, text, message) => {
    expect(check(field, text)).toBe(message);
  },
);

// The length 11 stands for a whole number with dashes, and 4 for its last digits. The same partner
// number must fail in production and pass in staging, where an ordinary number such as
// `123-45-6789` fails instead. The default for `text` only satisfies the type checker, since an
// element read from an array by index may be undefined.
test.each([
  ['production', '123-45-6789', 11, true],
  ['production', '666-12-3456', 11, false],
  ['production', '912-12-3456', 11, false],
  ['production', '123-00-3456', 11, false],
  ['production', VELMOR_LOANS_TEST_SSN_VALUES[0], 11, false],
  ['staging', VELMOR_LOANS_TEST_SSN_VALUES[0], 11, true],
  ['staging', '666-12-3456', undefined, true],
  ['staging', '123-45-6789', undefined, false],
  ['production', '6789', 4, true],
  ['production', '0000', 4, false],
])(
  'production rejects test Social Security numbers, and staging rejects real ones (%s: %s)',
  (name, text = '', maxLength, isValid) => {
    // Comes before the config is built, so that the row's environment applies whether it is read
    // while building the field or while validating.
    jest.mocked(getCurrentEnvironment).mockReturnValue(name as Environment);
    expect(check(Text.Ssn.config({ required, maxLength }), text)).toBe(
      isValid ? null : 'SSN is invalid',
    );
    // Without `required`, the same text gives no error, even in the rows that the required field
    // above rejects.
    expect(check(Text.Ssn.config({ maxLength }), text)).toBeNull();
  },
);

// Each row lists the typed text, the value and the text shown for that value. The number with 17
// digits stays a string, because it is above 9,007,199,254,740,991, the largest integer up to
// which JavaScript numbers are exact. `012` becomes 12 unless `preserveZeros` keeps it as text.
test.each([
  [Text.Date.config(), '3/5/2024', '2024-03-05', '03/05/2024'],
  [Text.Decimal.config(), '1.25.5', 1.25, '1.25'],
  [Text.Decimal.config(), '.', null, ''],
  [Text.Numeric.config(), '012', 12, '12'],
  [Text.Numeric.config(), '', null, ''],
  [Text.Numeric.config({ preserveZeros: true }), '012', '012', '012'],
  [Text.Numeric.config(), '90071992547409931', '90071992547409931', '90071992547409931'],
  [Text.Currency.config(), '$1,234.50', 123450, '$1,234.50'],
  [Text.Currency.config({ centsMode: 'always' }), '$1,234', 123400, '$1,234.00'],
] as [FieldSpecification<unknown, string>, string, unknown, string][])(
  'a field converts typed text to a value, and the value back to formatted text, case %#',
  (field, text, value, shown) => {
    expect(field.deserialize(text)).toBe(value);
    // Starts from the value and not from the typed text, so the result may differ from what was
    // typed: `3/5/2024` comes back as `03/05/2024`.
    expect(field.serialize(value)).toBe(shown);
  },
);

test('an incomplete date is reported as invalid only after the user leaves its field', () => {
  const updateError = jest.fn();
  // `update` is a mock that stores nothing, so the field has to hold the typed text from the start
  // for the blur handler to find it.
  const field = { value: '12/3', error: null, update: jest.fn(), updateError };
  const props = Text.Date.config({ required }).toProps(field);
  props.onChange('12/3');
  props.onBlur?.();
  // Compares all calls in order: the change reports the message for a required field, and only the
  // blur adds the one about an invalid date. A missing blur handler would fail here too, as the
  // second call would be absent.
  expect(updateError.mock.calls).toEqual([[required], ['Date is invalid']]);
});

// The country code is dropped from a complete number. The incomplete `608555` stays as stored,
// although the mask for typed text would turn it into `(608) 555`.
test.each([
  ['6085550177', '(608) 555 0177'],
  ['+1 608-555-0177', '(608) 555 0177'],
  ['(608) 555 0177', '(608) 555 0177'],
  ['608555', '608555'],
])('the stored phone number %s is shown as %s', (initialValue, shown) => {
  expect(Text.PhoneNumber.config({ initialValue }).initialValue).toBe(shown);
});
