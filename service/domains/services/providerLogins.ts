import { field } from '../forms/field.ts';

/** Sample providers refuse this password and accept any other. */
export const WRONG_PASSWORD = 'wrong';

export const CREDENTIAL_FIELDS = [
  field('Text', 'login', 'Username or email', { maxLength: 255 }),
  field('Password', 'password', 'Password', { maxLength: 255 }),
];
