/*
 * Renders the total with its caption and, next to it, how much the amount changed over the
 * selected range. The change compares the first and last points of the history and does not use
 * the total, so the total can be shown while the history is empty. The goal direction affects only
 * the color of the arrow, not its direction or the message.
 */
import { Box, Icon, Row, Text, useMediaQueries, useTextScale } from '~/component-library';
import type { ChartDataPoint } from '~/models/chart/ChartDataPoint';
import { describeRange, getLargeAmountLimit, isChangeMeaningful } from '~/models/netWorth/changes';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

export type GoalDirection = 'up' | 'down';

interface Change {
  currentAmount: number;
  previousAmount: number;
  dateDifferenceString: string;
  goalDirection: GoalDirection;
}

function getChangeState({
  currentAmount,
  previousAmount,
  dateDifferenceString: range,
  goalDirection,
}: Change) {
  const change = currentAmount - previousAmount;
  // Zero must be handled first, because the checks below treat everything that is not positive as
  // a decrease.
  if (change === 0)
    return {
      message: `No change in the \n${range}`,
      icon: <Icon name="removeCircle" color="qz-color-icon-subtle" />,
    };
  // For debts that fall from 500 to 300 with the goal "down", the change is -200: the arrow points
  // down, but in the success color.
  const isGood = goalDirection === (change > 0 ? 'up' : 'down');
  return {
    message: `${formatWholeAmount(Math.abs(change))} in the\n${range}`,
    icon: (
      <Icon
        name={change > 0 ? 'arrowCircleUp' : 'arrowCircleDown'}
        color={isGood ? 'qz-color-icon-semantic-success' : 'qz-color-icon-semantic-metricWarning'}
      />
    ),
  };
}

interface Props {
  totalAmount: number;
  relevantHistory: readonly ChartDataPoint[];
  graphRange: number;
  subText: string;
  goalDirection: GoalDirection;
  showChart?: boolean;
}

export function NetWorthChartHeader({
  totalAmount,
  relevantHistory,
  graphRange,
  subText,
  goalDirection,
  showChart = true,
}: Props) {
  // Totals at or above the limit use the other heading style, and the limit depends on the screen
  // width.
  const limit = getLargeAmountLimit(useMediaQueries().mediaWidth === 'large');
  const Total = totalAmount >= limit ? Text.HeadingRegular : Text.HeadingLarge;
  // An empty history gives 0 for both amounts, and a single point is both first and last, so
  // either case results in no change.
  const previousAmount = relevantHistory[0]?.total ?? 0;
  const currentAmount = relevantHistory.at(-1)?.total ?? 0;
  const { icon, message } = getChangeState({
    currentAmount,
    previousAmount,
    dateDifferenceString: describeRange(graphRange),
    goalDirection,
  });
  // The icon's accessibility label is picked by sign: 300 - 500 gives -1, plus 1 is index 0,
  // "down". A hook is called inside this JSX, so an early return must not be added above it.
  return (
    <Row
      wrap={useTextScale().isLarge}
      pt={3}
      ph={3}
      gap={1}
      alignItems="center"
      justifyContent="space-between"
    >
      <Box gap={0.5} pb={showChart ? 0 : 2} flexGrow={1} flexShrink={1}>
        <Text.CaptionRegular color="qz-color-text-subtle">{subText}</Text.CaptionRegular>
        <Total testID={`total of ${subText}`} numberOfLines={1} adjustsFontSizeToFit>
          {formatWholeAmount(totalAmount)}
        </Total>
      </Box>
      {showChart && isChangeMeaningful(currentAmount, previousAmount) && (
        <Row alignItems="center" gap={1.5}>
          <Box
            accessible
            accessibilityRole="image"
            accessibilityLabel={
              ['down', 'unchanged', 'up'][Math.sign(currentAmount - previousAmount) + 1]
            }
          >
            {icon}
          </Box>
          <Text.CaptionRegular color="qz-color-text-subtle">{message}</Text.CaptionRegular>
        </Row>
      )}
    </Row>
  );
}
