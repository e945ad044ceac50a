/** The end of an account number behind dots, as in "••1234"; empty without a number. */
export const renderAccountNumber = (number: string | null | undefined, dots = 2): string =>
  number ? `${'•'.repeat(dots)}${number}` : '';
