/*
 * Shows one year's public records in a modal and lets the user step between the years that have
 * records.
 */
import { useState } from 'react';
import { CreditFactorModal } from '../../kit/CreditFactorModal';
import { useReportLists } from '../useReportLists';
import { DerogatoryMarkContentRow } from './DerogatoryMarkContentRow';
import { groupRecordsByYear } from './groupRecordsByYear';

export function YearlyDerogatoryMarksView({ initialYear }: { initialYear: number }) {
  const years = groupRecordsByYear(useReportLists().publicRecords);
  // `initialYear` counts on the first render alone; later steps replace it. A year without a group
  // renders no rows.
  const [year, setYear] = useState(initialYear);
  return (
    <CreditFactorModal
      title={String(year)}
      periods={[...years.keys()]}
      shown={year}
      onStep={setYear}
    >
      {years.get(year)?.map((record, index, { length }) => (
        <DerogatoryMarkContentRow
          key={record.reference_number ?? index}
          publicRecord={record}
          hasBorder={index < length - 1}
        />
      ))}
    </CreditFactorModal>
  );
}
