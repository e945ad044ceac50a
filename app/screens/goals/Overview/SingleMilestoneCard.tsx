/*
 * Shows how much is left until a goal's next milestone, in words and as a progress bar, and opens
 * the milestone's details on a tap. The milestone key is split off from the rest of the entry
 * because the label lookup, the picture and the details call take it separately. The remaining
 * props are collected and passed on untouched as the actions for the details.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Box, CardClickable, Icon, ProgressBar, Row, Text } from '~/component-library';
import { formatCurrencyForGoal } from '~/models/goals/formatCurrencyForGoal';
import type { FinancialGoal } from '~/models/goals/goalKinds';
import { MILESTONE_LABELS, type MilestoneCardEntry } from '~/models/goals/milestones';
import { centsToFloorDollars } from '~/utilities/money/centsToFloorDollars';
import { MilestoneSvg } from '../MilestoneSvg';
import { openMilestoneDetails, type MilestoneActions } from '../openMilestoneDetails';

interface Props extends MilestoneActions {
  milestoneForCard: MilestoneCardEntry;
  goal: FinancialGoal;
}

export function SingleMilestoneCard({
  milestoneForCard: { key, ...milestone },
  goal,
  ...actions
}: Props) {
  const { centsToAchieve: cents, depositsToAchieve: deposits, progressPercent } = milestone;
  // An amount takes precedence over a deposit count. It is cut to whole dollars: 10,099 cents
  // become 100 dollars, then 10,000 cents, shown as $100. Without an amount, or with 0 cents,
  // deposits are counted, with a missing count read as 0: "1 deposit", but "0 deposits" and "2
  // deposits".
  const missing = cents
    ? formatCurrencyForGoal(centsToFloorDollars(cents) * 100)
    : `${deposits ?? 0} deposit${deposits === 1 ? '' : 's'}`;
  const open = () => {
    trackEvent('Financial Goals Milestone Tapped', { milestone: MILESTONE_LABELS[key] });
    openMilestoneDetails(goal, key, milestone, actions);
  };

  return (
    <CardClickable
      accessibilityLabel="Goal Milestone"
      accessibilityHint={`${goal.name}: ${missing} left to next milestone.`}
      onPress={open}
    >
      <Row p={2} gap={2} alignItems="center">
        <MilestoneSvg milestoneKey={key} size={36} achieved={false} isColored />
        <Box flex={1} gap={1}>
          <Text.ParagraphRegular>
            <Text.Decoration weight="demibold">{missing}</Text.Decoration> left to next milestone.
          </Text.ParagraphRegular>
          <ProgressBar
            accessibilityLabel="Progress to this milestone"
            variant="dataPrimary"
            progress={progressPercent}
          />
        </Box>
        <Icon name="chevronRight" size={16} />
      </Row>
    </CardClickable>
  );
}
