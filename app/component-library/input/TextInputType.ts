/** The kinds of text field. The kind determines the field's mask, keyboard and autofill. */
export const TextInputType = {
  text: 'text',
  password: 'password',
  secure: 'secure',
  secureNumeric: 'secureNumeric',
  email: 'email',
  currency: 'currency',
  currencyDollars: 'currencyDollars',
  currencyAlwaysCents: 'currencyAlwaysCents',
  numeric: 'numeric',
  phone: 'phone',
  ssn: 'ssn',
  dateText: 'dateText',
  decimal: 'decimal',
  locality: 'locality',
  givenName: 'givenName',
  familyName: 'familyName',
  name: 'name',
} as const;

export type TextInputType = keyof typeof TextInputType;
