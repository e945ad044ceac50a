import type { Environment } from '~/config/environments';
import { getCurrentEnvironment } from '~/config/getCurrentEnvironment';
import type { FieldSpecification } from '../form/FieldSpecification';
import { Input } from './Input';
import { VELMOR_LOANS_TEST_SSN_VALUES } from './VELMOR_LOANS_TEST_SSN_VALUES';

jest.mock('~/config/getCurrentEnvironment', () => ({ getCurrentEnvironment: jest.fn() }));

const { Text } = Input;

/** What the form says of a text when it is submitted. */
const check = <Value>(field: FieldSpecification<Value, string>, text: string) =>
  field.validate(field.deserialize(text), text);

const required = 'Required';
const no = () => 'No';

test.each([
  ['an empty required text', Text.config({ required }), '', required],
  ['an empty text', Text.config({ extraValidate: no }), '', null],
  ['a short text', Text.config({ minLength: 3 }), 'ab', 'Please input at least 3 characters'],
  ['a long text', Text.config({ maxLength: 3 }), 'abcd', 'Please input no more than 3 characters'],
  ['a text that fails its own check', Text.config({ extraValidate: no }), 'a', 'No'],
  ['an e-mail', Text.Email.config(), 'Nora@Example.com', null],
  ['no e-mail', Text.Email.config(), 'nora@', 'Email is invalid'],
  ['many backslashes', Text.Email.config(), `a@[a:${'\\\\a'.repeat(5000)}`, 'Email is invalid'],
  ['a phone number', Text.PhoneNumber.config(), '(415) 555 0123', null],
  ['a short phone number', Text.PhoneNumber.config(), '(415) 555', 'Phone number is invalid'],
  ['a phone number that fails', Text.PhoneNumber.config({ extraValidate: no }), '4155550123', 'No'],
  ['no amount', Text.Currency.config(), '', 'Invalid amount'],
  ['no amount where there may be none', Text.Currency.config({ allowNull: true }), '', null],
  ['half an amount', Text.Currency.config({ allowNull: true }), '$1.5', 'Invalid amount'],
  [
    'an amount beyond counting',
    Text.Currency.config(),
    '$99,999,999.99',
    'Must be at most $21,474,836.47',
  ],
  ['the largest amount', Text.Currency.config({ maximum: 500 }), '$5', null],
  ['a small amount', Text.Currency.config({ minimum: 500 }), '$4.99', 'Must be at least $5'],
  [
    'a small amount with cents',
    Text.Currency.config({ minimum: 500, centsMode: 'always' }),
    '$4.99',
    'Must be at least $5.00',
  ],
  [
    'an own check before the bounds',
    Text.Currency.config({ maximum: 1, extraValidate: no }),
    '$5',
    'No',
  ],
  ['a date', Text.Date.config(), '2/3/2026', null],
  ['half a date', Text.Date.config(), '12', 'Date is invalid'],
  ['no such day', Text.Date.config({ required }), '02/30/2026', required],
  ['no such day, optional', Text.Date.config(), '02/30/2026', 'Date is invalid'],
  ['a late date', Text.Date.config({ maxDate: '2026-01-01' }), '01/02/2026', 'Date is invalid'],
  ['the last date', Text.Date.config({ maxDate: '2026-01-01' }), '01/01/2026', null],
  ['a date that fails', Text.Date.config({ validateDate: no }), '01/01/2026', 'No'],
  ['a rate', Text.Decimal.config({ extraValidate: no }), '4.5', 'No'],
  ['a rate of 0', Text.Decimal.config({ extraValidate: no }), '0', null],
  ['an empty rate', Text.Decimal.config({ required }), '', required],
  ['a point alone', Text.Decimal.config(), '.', 'Enter a valid number'],
  ['a rate that is too long', Text.Decimal.config(), '1234567890123456', 'Enter a valid number'],
  ['a number that begins with 0', Text.Numeric.config({ minLength: 3 }), '012', null],
  ['letters in a number', Text.Numeric.config(), '12a', 'Enter a valid number'],
  ['letters in a required number', Text.Numeric.config({ required }), '12a', required],
  [
    'a short number',
    Text.Numeric.config({ minLength: 4 }),
    '123',
    'Please input at least 4 characters',
  ],
] as [string, FieldSpecification<unknown, string>, string, string | null][])(
  '%s',
  (_, field, text, message) => {
    expect(check(field, text)).toBe(message);
  },
);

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
])('%s: identity number %s of length %s', (name, text = '', maxLength, isValid) => {
  jest.mocked(getCurrentEnvironment).mockReturnValue(name as Environment);
  expect(check(Text.Ssn.config({ required, maxLength }), text)).toBe(
    isValid ? null : 'SSN is invalid',
  );
  expect(check(Text.Ssn.config({ maxLength }), text)).toBeNull();
});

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
  'value %# is reported and shown again',
  (field, text, value, shown) => {
    expect(field.deserialize(text)).toBe(value);
    expect(field.serialize(value)).toBe(shown);
  },
);

test('on leaving a half-typed date its text is checked, while typing its value', () => {
  const updateError = jest.fn();
  const field = { value: '12/3', error: null, update: jest.fn(), updateError };
  const props = Text.Date.config({ required }).toProps(field);
  props.onChange('12/3');
  props.onBlur?.();
  expect(updateError.mock.calls).toEqual([[required], ['Date is invalid']]);
});

test.each([
  ['6085550177', '(608) 555 0177'],
  ['+1 608-555-0177', '(608) 555 0177'],
  ['(608) 555 0177', '(608) 555 0177'],
  ['608555', '608555'],
])('the phone number %s is shown as it would be typed', (initialValue, shown) => {
  expect(Text.PhoneNumber.config({ initialValue }).initialValue).toBe(shown);
});
