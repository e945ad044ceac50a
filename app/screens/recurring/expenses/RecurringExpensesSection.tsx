/*
 * Renders one group of expenses as a header with its total above a list of transactions, or
 * nothing if the group is empty. The props are exactly one element of the result of
 * `groupExpenses`. The list does not scroll itself, because the whole screen already does.
 */
import { memo } from 'react';
import { Box, SectionHeader } from '~/component-library';
import { TRANSACTION_LIST_RENDER_SIZE } from '~/components/recurring/history/TRANSACTION_LIST_RENDER_SIZE';
import { SwipeableTransactionListView } from '~/components/transactions/swipeList/SwipeableTransactionListView';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import type { groupExpenses } from './groupExpenses';

export const RecurringExpensesSection = memo(function RecurringExpensesSection({
  label,
  totalCents,
  transactions,
}: ReturnType<typeof groupExpenses>[number]) {
  // One group can be empty while the other has payments; this avoids a header with a zero total.
  if (transactions.length === 0) return null;
  return (
    <Box testID={`expenses_${label}`}>
      <SectionHeader
        label={label}
        description={`${formatCurrency({ amount: totalCents })} total`}
      />
      <SwipeableTransactionListView
        transactions={transactions}
        backgroundColor="qz-color-surface-default"
        autoAdjustHeight
        scrollEnabled={false}
        initialNumToRender={TRANSACTION_LIST_RENDER_SIZE}
      />
    </Box>
  );
});
