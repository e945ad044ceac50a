/*
 * Labels an account by its institution and the last four characters of its number.
 */
import { getInstitutionNameAndNumber } from '~/models/accounts/getInstitutionNameAndNumber';

export const formatSourceAccountLabel = (account: {
  number?: string | null;
  institution: { name: string };
}): string => getInstitutionNameAndNumber(account.institution.name, account.number?.slice(-4), 2);
