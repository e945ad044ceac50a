/*
 * Shows a category's past months as bars, with a link below each one, and passes the draggable
 * budget amount on to `HistoryBars`. Pressing a link selects that month for the reports and then
 * opens the category.
 */
import { DateTime } from 'luxon';
import { Link } from '~/component-library';
import { GRAPH_HEIGHT } from '~/models/budget/budgetConstants';
import type { HistoryItem } from '~/models/budget/budgetHistory';
import { setTimePeriod } from '~/state/slices/reports/setTimePeriod';
import { createStandardTimePeriod } from '~/utilities/timePeriods/createStandardTimePeriod';
import { IntervalTypeName } from '~/utilities/timePeriods/TimePeriod';
import { HistoryBars } from './HistoryBars';

interface Props {
  transactionHistory: readonly HistoryItem[];
  budgetAmount: number;
  setLocalBudgetAmount: (amount: number) => void;
  /**
   * If `earned`, the chart removes the minus sign, because earnings are stored as negative amounts.
   */
  metaCategory?: 'earned' | 'bills' | undefined;
}

function HistoryGraphLink({ date, label, navigateToCategory }: HistoryItem) {
  const open = (): void => {
    const { month, year } = DateTime.fromISO(date);
    // The period is set before navigating, so that it is already in place when the category opens.
    // It is also set for a month that has no `navigateToCategory`.
    setTimePeriod(
      createStandardTimePeriod({ type: IntervalTypeName.month, dateParts: { month, year } }),
    );
    navigateToCategory?.();
  };
  return <Link label={label} hitSlop={12} onPress={open} />;
}

/**
 * Earnings of -250,000 become a bar of 250,000. For other categories, a negative month, in which
 * more came back than was spent, counts as 0, so no bar hangs below the zero line.
 */
export const EditBudgetTransactionHistoryGraph = ({
  transactionHistory,
  budgetAmount,
  setLocalBudgetAmount,
  metaCategory,
}: Props) => (
  <HistoryBars
    months={transactionHistory.map((item) => ({
      ...item,
      amount: metaCategory === 'earned' ? Math.abs(item.amount) : Math.max(item.amount, 0),
    }))}
    renderName={(item) => <HistoryGraphLink {...item} />}
    amount={budgetAmount}
    setAmount={setLocalBudgetAmount}
    height={GRAPH_HEIGHT}
    color="qz-color-data-primary"
  />
);
