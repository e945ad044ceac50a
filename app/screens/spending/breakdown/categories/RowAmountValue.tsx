import { Text } from '~/component-library';
import type { Shorten } from '~/utilities/money/formatCurrency';
import { formatTransactionAmount } from '~/utilities/money/formatTransactionAmount';

/** A sum below 0 is money that came back. */
export const RowAmountValue = ({ amount, shorten }: { amount: number; shorten: Shorten }) => (
  <Text.LabelRegular
    align="right"
    color={amount < 0 ? 'qz-color-text-semantic-success' : 'qz-color-text-default'}
  >
    {formatTransactionAmount({ amount, shorten })}
  </Text.LabelRegular>
);
