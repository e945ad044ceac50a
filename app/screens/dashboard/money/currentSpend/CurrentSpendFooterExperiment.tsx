/*
 * Draws the footer row of the experimental spending card, which tells how far this month's
 * spending is from the limit. The sign of the amount decides the wording and the red dot. The
 * budget flag decides the noun, the icon and, through the press handler, the screen that opens.
 */
import { memo } from 'react';
import { Box, ContentRow, IconContained } from '~/component-library';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { handleCurrentSpendPress } from './handleCurrentSpendPress';

interface Props {
  hasBudgetPlan: boolean;
  /** In cents. Negative if the user is over the limit. */
  overUnderLimitAmount: number;
}

export const CurrentSpendFooterExperiment = memo(function CurrentSpendFooterExperiment({
  hasBudgetPlan,
  overUnderLimitAmount,
}: Props) {
  // Spending exactly the limit gives 0, which counts as under and shows no dot.
  const isOver = overUnderLimitAmount < 0;
  // The words carry the sign, so the amount is made positive: -20,000 with a budget plan becomes
  // the formatted 20,000 followed by “over budget”.
  const label = [
    formatWholeAmount(Math.abs(overUnderLimitAmount)),
    isOver ? 'over' : 'under',
    hasBudgetPlan ? 'budget' : 'average income',
  ].join(' ');
  // The dot is positioned within the Box around the icon, so it sits at the top right corner of
  // the icon and not of the row.
  const logo = (
    <Box>
      <IconContained
        name={hasBudgetPlan ? 'budget' : 'moneyStack'}
        color="qz-color-icon-default"
        containerColor="qz-color-fill-iconContainer"
      />
      {isOver && (
        <Box
          position="absolute"
          top={0}
          right={0}
          width={8}
          height={8}
          color="red500"
          borderRadius="qz-dimension-border-radius-round"
        />
      )}
    </Box>
  );
  return (
    <ContentRow
      label={{ text: label, numberOfLines: 1 }}
      accessibilityLabel={label}
      logo={logo}
      indicator="chevronRight"
      onPress={() => handleCurrentSpendPress({ showIncomeLimitExperiment: true, hasBudgetPlan })}
    />
  );
});
