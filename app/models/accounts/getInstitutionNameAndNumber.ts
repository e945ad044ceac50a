import { renderAccountNumber } from './renderAccountNumber';

/** For example, `•••1234 | Harbor Bank`. Leaves out the part that is unknown. */
export const getInstitutionNameAndNumber = (
  institutionName: string | null | undefined,
  accountNumber: string | null | undefined,
  dots = 3,
): string =>
  [renderAccountNumber(accountNumber, dots), institutionName].filter(Boolean).join(' | ');
