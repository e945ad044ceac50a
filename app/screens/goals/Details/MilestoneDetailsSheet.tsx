/*
 * Shows one milestone with its icon, progress and advice, and offers a fitting next step.
 * `describeMilestone` supplies the texts and says whether the milestone is achieved. From that the
 * sheet picks a button: a new goal once the last milestone is achieved, or a deposit while an
 * earlier one is still open.
 */
import { Box, Button, Link, ProgressBar, Text } from '~/component-library';
import type { Milestone, MilestoneKey } from '~/models/goals/milestones';
import { describeMilestone } from './describeMilestone';
import { MilestoneIcon } from './MilestoneIcon';

interface Props {
  milestone: Milestone;
  milestoneKey: MilestoneKey;
  caption: string;
  goalTargetCents: number | null;
  /** Null while the goal is being closed, because it accepts no deposits then. */
  onMakeDepositRequest: (() => void) | null;
  onCreateNewGoalRequest: () => void;
  onRequestClose: () => void;
}

/**
 * Only a value of exactly 100 gets the success colour.
 */
const MilestoneProgressBar = ({ progress }: { progress: number }) => (
  <ProgressBar
    accessibilityLabel="Progress to this milestone"
    variant={progress === 100 ? 'success' : 'dataPrimary'}
    progress={progress}
  />
);

/**
 * The three callbacks are gathered in `on`, apart from the data of the milestone.
 */
export function MilestoneDetailsSheet({
  milestone,
  milestoneKey,
  caption,
  goalTargetCents,
  ...on
}: Props) {
  const { achieved, count, advice } = describeMilestone(milestoneKey, milestone, goalTargetCents);
  // The last milestone never gets the deposit button, so until it is achieved the sheet offers
  // just the Close link.
  const isLast = milestoneKey === 'completedGoal';

  // Advice on an unachieved milestone is dropped when deposits are off. Advice on an achieved one
  // stays.
  return (
    <Box p={3} gap={2}>
      <Box alignItems="center" gap={1.5}>
        <MilestoneIcon milestoneKey={milestoneKey} achieved={achieved} />
        <Text.HeadingSmall align="center" accessibilityRole="header">
          {caption}
        </Text.HeadingSmall>
      </Box>
      <MilestoneProgressBar progress={milestone.progressPercent} />
      <Box gap={0.5} mb={1}>
        {count ? (
          <Text.LabelRegular align="center" weight="demibold">
            {count}
          </Text.LabelRegular>
        ) : null}
        {advice && (achieved || on.onMakeDepositRequest) ? (
          <Text.ParagraphLarge align="center" color="qz-color-text-subtle">
            {advice}
          </Text.ParagraphLarge>
        ) : null}
      </Box>
      {isLast && achieved && (
        <Button label="Create a New Goal" onPress={on.onCreateNewGoalRequest} />
      )}
      {!isLast && !achieved && on.onMakeDepositRequest && (
        <Button label="Make a Deposit" onPress={on.onMakeDepositRequest} />
      )}
      <Link alignSelf="center" label="Close" onPress={on.onRequestClose} />
    </Box>
  );
}
