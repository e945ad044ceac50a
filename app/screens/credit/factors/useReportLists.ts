import { useCreditReport } from '~/state/credit/useCreditReport';

/** Always the same list, so that what is remembered of it is found again. */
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
