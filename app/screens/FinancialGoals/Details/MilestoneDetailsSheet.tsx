/*
 * Shows one milestone of a savings goal, with its progress and at most one main button above the
 * Close link. describeMilestone turns the key, the milestone and the goal's target into the
 * achieved flag and the texts, and the choice of button follows from that flag. The sheet keeps no
 * state: presses go straight to the caller's callbacks.
 */
import {
  Box,
  Button,
  Icon,
  Link,
  ProgressBar,
  Row,
  Text,
  type IconName,
} from '~/component-library';
import type { Milestone, MilestoneKey } from '~/models/goals/milestones';
import { describeMilestone } from './describeMilestone';
import { MilestoneIcon } from './MilestoneIcon';

interface Props {
  goalName: string;
  goalIcon: IconName;
  milestone: Milestone;
  milestoneKey: MilestoneKey;
  caption: string;
  goalTargetCents: number | null;
  /** Null while the goal takes no deposits. */
  onMakeDepositRequest: (() => void) | null;
  onCreateNewGoalRequest: () => void;
  onRequestClose: () => void;
}

const MilestoneDetailsSheetHeader = ({
  goalName,
  goalIcon,
}: Pick<Props, 'goalName' | 'goalIcon'>) => (
  <Row
    p={2}
    gap={1}
    alignItems="center"
    justifyContent="center"
    backgroundColor="qz-color-fill-accent"
  >
    <Icon name={goalIcon} size={18} />
    <Box flexShrink={1}>
      <Text.LabelRegular numberOfLines={1}>{goalName}</Text.LabelRegular>
    </Box>
  </Row>
);

/**
 * Progress is a percentage, and the success look needs exactly 100: at 99.5 the bar still has its
 * usual colour.
 */
const MilestoneProgressBar = ({ progress }: { progress: number }) => (
  <ProgressBar
    accessibilityLabel="Progress to this milestone"
    variant={progress === 100 ? 'success' : 'dataPrimary'}
    progress={progress}
  />
);

/**
 * The three callbacks stay together in the rest object, so they are called as on.onRequestClose
 * and so on.
 */
export function MilestoneDetailsSheet({
  goalName,
  goalIcon,
  milestone,
  milestoneKey,
  caption,
  goalTargetCents,
  ...on
}: Props) {
  // The count and the advice may be empty, and then their lines are left out. Advice for a
  // milestone not yet achieved is also left out while the goal takes no deposits.
  const { achieved, count, advice } = describeMilestone(milestoneKey, milestone, goalTargetCents);
  // The last milestone offers a new goal once achieved, and the earlier ones offer a deposit until
  // achieved. In the other cases, such as a completedGoal still at 60 percent, only Close remains.
  const isLast = milestoneKey === 'completedGoal';

  return (
    <Box>
      <MilestoneDetailsSheetHeader goalName={goalName} goalIcon={goalIcon} />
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
    </Box>
  );
}
