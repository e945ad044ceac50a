/**
 * Returns the last digits of an account number after dots, such as `••1234`. Returns an empty
 * string if there is no number.
 */
export const renderAccountNumber = (number: string | null | undefined, dots = 2): string =>
  number ? `${'•'.repeat(dots)}${number}` : '';
