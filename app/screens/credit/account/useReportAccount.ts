/*
 * Finds an account by its position in the current report, and throws if either is missing, so
 * callers need no null checks.
 */
import { useCreditReport } from '~/state/credit/useCreditReport';

export function useReportAccount(accountIndex: number) {
  const { report } = useCreditReport();
  const account = report?.accounts[accountIndex];
  if (!report || !account) throw new Error('Cannot find account in credit report');
  return { report, account };
}
