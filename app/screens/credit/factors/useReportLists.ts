import { useCreditReport } from '~/state/credit/useCreditReport';

/**
 * Always the same empty list, because functions such as `groupInquiriesByMonth` cache their result
 * for each list object.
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
