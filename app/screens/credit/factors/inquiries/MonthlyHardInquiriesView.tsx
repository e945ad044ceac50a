/*
 * Shows the hard inquiries of one month and lets the user step between the months that have any.
 * The shown month is kept as a period number, the same kind of value as the keys of the grouped
 * map.
 */
import { useState } from 'react';
import { CreditFactorModal } from '../../kit/CreditFactorModal';
import { formatPeriod, toPeriod } from '../../kit/timelinePeriods';
import { useReportLists } from '../useReportLists';
import { groupInquiriesByMonth } from './groupInquiriesByMonth';
import { InquiryRows } from './InquiryRows';

export function MonthlyHardInquiriesView({
  initialYear,
  initialMonth,
}: {
  initialYear: number;
  initialMonth: number;
}) {
  const months = groupInquiriesByMonth(useReportLists().inquiries);
  // The props matter only for the first render; later steps replace the period directly.
  const [month, setMonth] = useState(toPeriod({ year: initialYear, month: initialMonth }, 'month'));
  return (
    <CreditFactorModal
      title={formatPeriod(month, 'month')}
      periods={[...months.keys()]}
      shown={month}
      onStep={setMonth}
    >
      <InquiryRows inquiries={months.get(month) ?? []} />
    </CreditFactorModal>
  );
}
