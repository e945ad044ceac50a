/*
 * Chooses the keyboard, capitalization and autofill settings of a text field. Small presets are
 * spread into a table by field type, and the settings for a username are laid over the result
 * last, so they win.
 */
import type { TextInputProps } from 'react-native';
import type { TextInputType } from './TextInputType';

type Hints = Pick<
  TextInputProps,
  'keyboardType' | 'autoCapitalize' | 'autoCorrect' | 'autoComplete' | 'textContentType'
>;

/**
 * Stops the keyboard from changing what is typed, since a capital letter or a correction would
 * spoil a password.
 */
const VERBATIM = { autoCapitalize: 'none', autoCorrect: false } as const;
const PRIVATE = { ...VERBATIM, autoComplete: 'off' } as const;
const NAME = { autoCapitalize: 'words', autoCorrect: false } as const;
const AMOUNT = { keyboardType: 'decimal-pad', autoComplete: 'off' } as const;
/**
 * The number pad of iOS has no decimal point, so fields that need to accept one use `AMOUNT`
 * instead.
 */
const DIGITS = { keyboardType: 'number-pad', autoComplete: 'off' } as const;

/**
 * A type without an entry, such as `text`, yields undefined, which spreads to nothing and leaves
 * the platform's defaults.
 */
const HINTS: Partial<Record<TextInputType, Hints>> = {
  password: { ...VERBATIM, autoComplete: 'current-password', textContentType: 'password' },
  secure: PRIVATE,
  secureNumeric: { ...PRIVATE, keyboardType: 'number-pad' },
  email: {
    ...VERBATIM,
    keyboardType: 'email-address',
    autoComplete: 'email',
    textContentType: 'emailAddress',
  },
  currency: AMOUNT,
  currencyAlwaysCents: AMOUNT,
  currencyDollars: DIGITS,
  numeric: DIGITS,
  // Asks autofill for the number without its country code, because the field does not show the
  // code.
  phone: {
    keyboardType: 'phone-pad',
    autoComplete: 'tel-national',
    textContentType: 'telephoneNumber',
  },
  ssn: DIGITS,
  dateText: DIGITS,
  decimal: AMOUNT,
  locality: {
    ...NAME,
    autoComplete: 'postal-address-locality',
    textContentType: 'addressCityAndState',
  },
  givenName: { ...NAME, autoComplete: 'given-name', textContentType: 'givenName' },
  familyName: { ...NAME, autoComplete: 'family-name', textContentType: 'familyName' },
  name: { ...NAME, autoComplete: 'name', textContentType: 'name' },
};

/**
 * Replaces only the autofill settings: an e-mail field used as a username keeps its e-mail
 * keyboard but is filled with `username` instead of `email`.
 */
const USERNAME = { autoComplete: 'username', textContentType: 'username' } as const;

/** Returns the keyboard and autofill settings for a type of field. */
export const getFieldHints = (type: TextInputType, isUsername: boolean): Hints => ({
  ...HINTS[type],
  ...(isUsername ? USERNAME : undefined),
});
