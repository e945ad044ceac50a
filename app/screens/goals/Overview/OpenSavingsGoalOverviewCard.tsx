/*
 * Draws the card of a savings goal that is shown without a target: the amount saved so far, next
 * to a small chart of the account balance or, if there is no history worth drawing, the goal's
 * icon. The props are typed as the result of getPropsForOpenSavingsGoal, so a change there reaches
 * this card at compile time.
 */
import { Box, IconContained, Row, Text } from '~/component-library';
import { AreaChart, AreaChartLine } from '~/component-library/charts';
import { COLORS } from '~/components/accounts/balance/COLORS';
import { getIconPropsOrDefault } from '~/components/goals/getIconPropsOrDefault';
import { formatCurrencyForGoal } from '~/models/goals/formatCurrencyForGoal';
import type { getPropsForOpenSavingsGoal } from './getPropsForOpenSavingsGoal';
import { GoalCardFrame } from './GoalCardFrame';

/**
 * Leaves vertical room for the line at its peak and at zero. Defined outside the component, so it
 * is the same object on each render.
 */
const INSET = { top: 2, bottom: 2, left: 0, right: 0 };

export function OpenSavingsGoalOverviewCard({
  goal,
  balanceHistory,
}: ReturnType<typeof getPropsForOpenSavingsGoal>) {
  const saved = formatCurrencyForGoal(goal.currentCentsSaved);
  // A line needs two points, and a history of zeros would be a flat line. Balances of 0 and 500
  // give a chart; an empty list, a single balance or 0 and 0 give the icon.
  const hasCourse =
    balanceHistory.length > 1 && balanceHistory.some(({ balanceCents }) => balanceCents > 0);

  return (
    <GoalCardFrame goal={goal} summary={`${saved} saved so far`}>
      <Row alignItems="center" gap={2}>
        <Box flex={1} gap={0.5}>
          <Text.LabelSmall numberOfLines={1}>{goal.name}</Text.LabelSmall>
          <Text.HeadingRegular numberOfLines={1} adjustsFontSizeToFit>
            {saved}
          </Text.HeadingRegular>
          <Text.ParagraphRegular color="qz-color-text-subtle">saved so far</Text.ParagraphRegular>
        </Box>
        {hasCourse ? (
          <Box width={112}>
            <AreaChart
              data={balanceHistory}
              getX={({ index }) => index}
              getY={({ item }) => item.balanceCents}
              yMin={0}
              height={56}
              curve="monotoneX"
              contentInset={INSET}
              fill={COLORS.areaChart}
            >
              <AreaChartLine color={COLORS.mainColor} />
            </AreaChart>
          </Box>
        ) : (
          <IconContained name={getIconPropsOrDefault(goal.template).name} size={56} />
        )}
      </Row>
    </GoalCardFrame>
  );
}
