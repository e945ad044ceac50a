import { useCreditReport } from '~/state/credit/useCreditReport';

/**
 * A constant instead of a new list each time, because functions such as `groupInquiriesByMonth`
 * cache their result for each list object.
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
