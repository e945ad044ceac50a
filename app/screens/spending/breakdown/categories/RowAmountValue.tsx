import { Text } from '~/component-library';
import type { Shorten } from '~/utilities/money/formatCurrency';
import { formatTransactionAmount } from '~/utilities/money/formatTransactionAmount';

/**
 * Shows how much was spent. A negative amount is green, because the user received more in refunds
 * than they spent.
 */
export const RowAmountValue = ({ amount, shorten }: { amount: number; shorten: Shorten }) => (
  <Text.LabelRegular
    align="right"
    color={amount < 0 ? 'qz-color-text-semantic-success' : 'qz-color-text-default'}
  >
    {formatTransactionAmount({ amount, shorten })}
  </Text.LabelRegular>
);
