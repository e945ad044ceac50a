/*
 * Lists the accounts opened or closed in one year and lets the user step to other years. The steps
 * come from the keys of the grouped map, so years without changes are skipped. An account that was
 * opened and closed in the same year has two rows, which is why the row key joins the kind with
 * originalIndex.
 */
import { useState } from 'react';
import { formatDate } from '~/utilities/dates/formatDate';
import { CreditFactorModal } from '../../kit/CreditFactorModal';
import { useReportLists } from '../useReportLists';
import { AccountRow } from './AccountRow';
import { groupAccountsByYear } from './groupAccountsByYear';

export function YearlyAccountsView({
  initialYear,
  onSelectAccount,
}: {
  initialYear: number;
  onSelectAccount: (accountIndex: number) => void;
}) {
  const years = groupAccountsByYear(useReportLists().accounts);
  // The prop sets just the first year shown; after that, onStep owns the value.
  const [year, setYear] = useState(initialYear);
  return (
    <CreditFactorModal
      title={String(year)}
      periods={[...years.keys()]}
      shown={year}
      onStep={setYear}
    >
      {years.get(year)?.map(({ account, kind, date }, index, { length }) => (
        <AccountRow
          key={`${kind} ${account.originalIndex}`}
          account={account}
          value={{
            text: `${kind} on ${formatDate(date ?? '', 'MMM d')}`,
            color: 'qz-color-text-subtle',
            weight: 'regular',
          }}
          border={index < length - 1}
          onPress={() => onSelectAccount(account.originalIndex)}
        />
      ))}
    </CreditFactorModal>
  );
}
