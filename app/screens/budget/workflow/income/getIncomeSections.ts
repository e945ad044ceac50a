/*
 * Turns the stored deposits into plain data for the list, with labels already formatted. Hidden
 * deposits are dropped before grouping, so they count neither as rows nor in a total. Deselected
 * ones keep their row but add nothing to the total. Both the months and the rows within them are
 * reversed after grouping.
 */
import { DateTime } from 'luxon';
import {
  groupByMonth,
  type RecentIncomeTransaction,
  type Records,
  sumOfAmounts,
} from '~/models/budget/workflowRecords';
import { formatEnglish } from '~/utilities/dates/formatEnglish';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

/**
 * With a current date in 2027, a pending deposit of January 8, 2027 gives "January 08 | Pending",
 * and one of December 31, 2026 gives "December 31, 2026".
 */
function getIncomeDate({ date, pending }: RecentIncomeTransaction, now: DateTime): string {
  const day = formatEnglish(date, date.year === now.year ? 'MMMM dd' : 'MMMM dd, yyyy');
  return pending ? `${day} | Pending` : day;
}

/**
 * Groups the visible transactions by month, newest first. Each month's total includes only the
 * selected ones.
 */
export const getIncomeSections = (
  transactions: Records<RecentIncomeTransaction>,
  now: DateTime = DateTime.now(),
) =>
  groupByMonth(Object.values(transactions).filter(({ visible }) => visible))
    .reverse()
    .map(({ month, records }) => ({
      sectionHeader: {
        leftLabel: formatEnglish(month, 'MMMM'),
        rightLabel: `${formatWholeAmount(sumOfAmounts(records.filter(({ checked }) => checked)))} total`,
      },
      contentRows: records.reverse().map((record) => ({
        key: record.id,
        incomeName: record.name,
        incomeDate: getIncomeDate(record, now),
        accountName: record.accountName,
        incomeValue: `+${formatCurrency({ amount: record.amount })}`,
        selected: record.checked,
      })),
    }));
