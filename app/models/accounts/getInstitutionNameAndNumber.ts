import { renderAccountNumber } from './renderAccountNumber';

/** As in "•••1234 | Harbor Bank". What isn't known is left out. */
export const getInstitutionNameAndNumber = (
  institutionName: string | null | undefined,
  accountNumber: string | null | undefined,
  dots = 3,
): string =>
  [renderAccountNumber(accountNumber, dots), institutionName].filter(Boolean).join(' | ');
