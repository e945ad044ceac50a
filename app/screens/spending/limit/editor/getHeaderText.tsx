import { Box, Text, type ColorName } from '~/component-library';
import { compareLimit, type LimitInContext } from '~/models/spending/spendLimitEditing';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

const emphasised = (text: string, color: ColorName) => (
  <Text.Decoration weight="medium" color={color}>
    {text}
  </Text.Decoration>
);

/**
 * Shows how much of the average income the spending limit leaves for savings. If the limit is
 * higher than the income, compares the limit with the usual spending.
 */
export function getHeaderText(limit: LimitInContext) {
  const { kind, percent } = compareLimit(limit);
  const [basis, amount] =
    kind === 'savings rate'
      ? ['monthly income', limit.monthlyIncomeCents]
      : ['total spend', limit.averageSpendCents];
  const color =
    kind === 'increase' ? 'qz-color-text-semantic-metricWarning' : 'qz-color-text-semantic-success';
  return (
    <Box>
      <Text.CaptionRegular align="center" color="qz-color-text-subtle">
        Based on your average {basis} of{' '}
        {emphasised(formatWholeAmount(amount), 'qz-color-text-data')}
      </Text.CaptionRegular>
      <Text.CaptionRegular align="center">
        {"that's a"} {emphasised(`${percent}% ${kind}`, color)}.
      </Text.CaptionRegular>
    </Box>
  );
}
