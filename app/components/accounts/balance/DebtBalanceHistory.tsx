/*
 * Merges the daily and weekly balances into one list of records and shows them read-only,
 * recalculating when either input array changes.
 */
import { useMemo } from 'react';
import type { BalanceEntry } from '~/models/accounts/BalanceEntry';
import { generateSortedHistoryRecord } from '~/models/accounts/generateSortedHistoryRecord';
import { mergeBalanceHistories } from '~/models/accounts/mergeBalanceHistories';
import { AccountHistory } from './AccountHistory';

interface Props {
  dailyBalanceHistory: readonly BalanceEntry[];
  weeklyBalanceHistory: readonly BalanceEntry[];
}

/** Lists the past balances of a debt, as its bank has reported them. */
export function DebtBalanceHistory({ dailyBalanceHistory, weeklyBalanceHistory }: Props) {
  const historyRecords = useMemo(() => {
    const entries = mergeBalanceHistories(dailyBalanceHistory, weeklyBalanceHistory);
    // The date serves as the id, which later becomes the row's React key, so a day may occur only
    // once in the merged list.
    const records = entries.map((entry) => ({ ...entry, id: entry.date }));
    return generateSortedHistoryRecord(records, 'balance', 'percent');
  }, [dailyBalanceHistory, weeklyBalanceHistory]);
  // Without records, the History heading is hidden as well.
  if (historyRecords.length === 0) return null;
  return <AccountHistory label="balance" isEditable={false} historyRecords={historyRecords} />;
}
