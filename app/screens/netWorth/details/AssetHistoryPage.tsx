/*
 * Puts a range selection and padded data around the general `HistoryPage`. The selected range is
 * state here, and each change pads both series anew.
 */
import { DateTime } from 'luxon';
import { useMemo, useState } from 'react';
import { SafeAreaBox } from '~/component-library';
import { HistoryPage, type HistoryPageProps } from '~/components/accounts/balance/HistoryPage';
import { type Histories, padHistory } from '~/models/netWorth/padHistory';

type Props = Histories &
  Pick<HistoryPageProps, 'amount' | 'description' | 'customType' | 'children'>;

const EDGES = ['bottom'] as const;

/**
 * Depends on the two series, not on the object around them, which is new on every render. The
 * current time is read only when the padding is recomputed.
 */
const usePaddedChartData = (
  { sixMonthDailyHistory, allWeeklyHistory }: Histories,
  months: number,
): Histories =>
  useMemo(
    () => padHistory({ sixMonthDailyHistory, allWeeklyHistory }, months, DateTime.local()),
    [sixMonthDailyHistory, allWeeklyHistory, months],
  );

/** Shows the history of an asset's value, of its loan, or of the equity. */
export function AssetHistoryPage({ children, ...page }: Props) {
  // The range in months, since it is passed on as `months`.
  const [historyRange, setHistoryRange] = useState(1);
  // The padded series are spread after `page` so that they replace the raw ones of the same names.
  return (
    <HistoryPage
      {...page}
      {...usePaddedChartData(page, historyRange)}
      {...{ historyRange, setHistoryRange }}
      showLabel={false}
    >
      <SafeAreaBox edges={EDGES} flexGrow={1}>
        {children}
      </SafeAreaBox>
    </HistoryPage>
  );
}
