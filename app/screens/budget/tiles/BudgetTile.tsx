/*
 * Draws one budget tile: a pressable card with a headline, a progress bar and a corner element
 * laid over it. The label picks the wording from `budgetTileLabelMap`, and the two amounts yield
 * the spent percentage that drives the bar, its warning color and the corner element. A spending
 * tile gets the chip, while other tiles get the badge, which an unplanned earnings tile leaves
 * out.
 */
import { Box, CardClickable, Icon, type IconName, ProgressBar, Text } from '~/component-library';
import { BudgetTileLabel } from '~/models/budget/budgetConstants';
import { isInThisMonth } from '~/models/budget/budgetPeriods';
import {
  budgetTileLabelMap,
  getBudgetTileLeftToSpend,
  getSpentPercent,
  isTileOverspent,
} from '~/models/budget/budgetTile';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';
import { BudgetTileIndicator } from './BudgetTileIndicator';
import { LeftToSpendChip } from './LeftToSpendChip';

interface Props {
  label: BudgetTileLabel;
  icon: IconName;
  amount: number;
  totalAmount: number;
  selectedTimePeriod: TimePeriod;
  /**
   * Runs when the card itself is pressed; the chip and the badge open their own modal instead.
   */
  navigateToCategoryScreen: () => void;
  fullWidth?: boolean;
}

export function BudgetTile({
  label,
  icon,
  amount,
  totalAmount,
  selectedTimePeriod,
  navigateToCategoryScreen,
  fullWidth = false,
}: Props) {
  const { leftToVerb, labelLeftVerb, labelRightVerb } = budgetTileLabelMap[label];
  // True for every month other than the current one, judged by the start of the selected period.
  const isPastMonth = !isInThisMonth(selectedTimePeriod.interval.start);
  const isSpending = label === BudgetTileLabel.SPENDING;
  // If no earnings were planned, earnings are neither above nor below plan, so the tile has no
  // badge.
  const isPlanned = totalAmount > 0 || label !== BudgetTileLabel.EARNINGS;
  // Stays uncapped here because the badge compares it with 100. Only the bar caps it: 130 percent
  // fills the bar to 100, and a total of 0 gives an empty bar whatever the percentage is.
  const spentPercent = getSpentPercent(amount, totalAmount);
  // The chip, the badge and the overspent check all receive this same object, so they judge the
  // tile by the same percentage and month.
  const standing = { spentPercent, isPastMonth, selectedTimePeriod };
  const Headline = fullWidth ? Text.HeadingSmall : Text.LabelRegular;

  // The remaining amount goes negative once the plan is exceeded: a total of 500 with 620 used
  // passes -120.
  const headline = getBudgetTileLeftToSpend({
    label,
    isPastMonth,
    isSpending,
    amountRemaining: totalAmount - amount,
    leftToVerb,
  });
  const used = `${formatWholeAmount(amount)} ${labelLeftVerb}`;
  // Without a right-hand verb this is falsy, so the bar gets no right label and `filter(Boolean)`
  // drops it from the spoken label.
  const budgeted = labelRightVerb && `${formatWholeAmount(totalAmount)} ${labelRightVerb}`;

  // The chip and the badge are placed over the clickable card, not in it, because a button cannot
  // contain another button.
  return (
    <Box flex={fullWidth ? undefined : 1}>
      <CardClickable
        flexGrow={1}
        accessibilityLabel={[label, headline, used, budgeted].filter(Boolean).join(', ')}
        accessibilityHint="Shows the transactions"
        onPress={navigateToCategoryScreen}
      >
        <Box p={2} flexGrow={1}>
          <Icon name={icon} />
          <Text.CaptionRegular color="qz-color-text-subtle" mt={2}>
            {label}
          </Text.CaptionRegular>
          <Box flexGrow={1} mt={0.25} mb={1.5}>
            <Headline>{headline}</Headline>
          </Box>
          <ProgressBar
            variant={isTileOverspent({ ...standing, label }) ? 'warning' : 'dataPrimary'}
            progress={totalAmount > 0 ? Math.min(spentPercent, 100) : 0}
            labelLeft={used}
            labelRight={budgeted}
          />
        </Box>
      </CardClickable>
      {isSpending ? (
        <LeftToSpendChip {...standing} amount={amount} totalAmount={totalAmount} />
      ) : (
        isPlanned && <BudgetTileIndicator {...standing} label={label} />
      )}
    </Box>
  );
}
