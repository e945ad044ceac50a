/*
 * Shows a transaction's amount, right-aligned on one line, with an optional smaller text below it.
 */
import { Box, Text } from '~/component-library';
import { formatTransactionAmount } from '~/utilities/money/formatTransactionAmount';

interface Props {
  /** In cents. Negative for received money. */
  amount: number;
  isIgnored?: boolean | undefined;
  textBelowAmount?: string | undefined;
}

export function TransactionRowValue({ amount, isIgnored = false, textBelowAmount }: Props) {
  // Received money is below zero, so -500 gets the success color, while 500 and 0 get the default
  // one. `isIgnored` overrides both.
  const moneyColor = amount < 0 ? 'qz-color-text-semantic-success' : 'qz-color-text-default';
  const value = (
    <Text.LabelRegular
      align="right"
      numberOfLines={1}
      color={isIgnored ? 'qz-color-text-disabled' : moneyColor}
    >
      {formatTransactionAmount({ amount })}
    </Text.LabelRegular>
  );
  if (!textBelowAmount) return value;
  return (
    <Box>
      {value}
      <Text.ParagraphRegular mt={0.5} align="right" color="qz-color-text-subtle">
        {textBelowAmount}
      </Text.ParagraphRegular>
    </Box>
  );
}
