import { useCreditReport } from '~/state/credit/useCreditReport';

/**
 * A constant instead of a new list each time, because results are cached by the identity of the
 * list.
 */
const NONE: readonly never[] = [];

export function useReportLists() {
  const { report, loading } = useCreditReport();
  return {
    loading,
    accounts: report?.accounts ?? NONE,
    inquiries: report?.inquiries ?? NONE,
    publicRecords: report?.public_records ?? NONE,
  };
}
