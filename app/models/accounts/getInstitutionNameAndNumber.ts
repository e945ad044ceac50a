/** As in "•••1234 | Harbor Bank". What isn't known is left out. */
export const getInstitutionNameAndNumber = (
  institutionName: string | null | undefined,
  accountNumber: string | null | undefined,
  dots = 3,
): string =>
  [accountNumber && `${'•'.repeat(dots)}${accountNumber}`, institutionName]
    .filter(Boolean)
    .join(' | ');
