/*
 * Shows the milestone a goal is heading for, with the amount still needed if that is known. A new
 * goal without a first contribution gets a message about its creation instead. `describe` picks
 * the texts and the progress, and the component lays them out.
 */
import { DateTime } from 'luxon';
import { Box, ProgressBar, Row, Text } from '~/component-library';
import { formatCurrencyForGoal } from '~/models/goals/formatCurrencyForGoal';
import type { UpcomingMilestone } from '~/models/goals/milestones';
import { MilestoneIcon } from './MilestoneIcon';

type Props = UpcomingMilestone & { goal: { createdAt: string } };

function describe({
  goal,
  nextMilestoneKey: key,
  nextMilestoneLabel: label,
  progressToNextMilestone: progress,
  amountToNextMilestone: amount,
}: Props) {
  // A goal created 23 hours ago is fresh only while the first contribution is its next milestone.
  // After that contribution, or once 24 hours have passed, the upcoming milestone is shown.
  const isFresh =
    key === 'madeFirstContribution' &&
    DateTime.fromISO(goal.createdAt).plus({ hours: 24 }) >= DateTime.now();
  if (isFresh)
    return {
      isFresh,
      key: 'goalCreated',
      title: 'Milestone Unlocked!',
      caption: 'Goal Created milestone unlocked!',
      progress: 100,
    } as const;
  const upcoming = { isFresh, key, title: 'Upcoming Milestone' };
  // Zero is treated like a missing value, so a progress of 0 gives the plain caption and a null
  // progress, which leaves out the bar.
  return amount && progress
    ? {
        ...upcoming,
        caption: `${formatCurrencyForGoal(amount)} more to unlock ${label}!`,
        progress,
      }
    : { ...upcoming, caption: `Next milestone is ${label}!`, progress: null };
}

export function UpcomingMilestoneBlock(props: Props) {
  const { isFresh, key, title, caption, progress } = describe(props);
  return (
    <Row p={2.5} gap={2} alignItems="center" bb={1} borderColor="qz-color-border-default">
      <MilestoneIcon milestoneKey={key} achieved={progress === 100} isLocked={!isFresh} />
      <Box flex={1} gap={0.5}>
        <Text.LabelRegular>{title}</Text.LabelRegular>
        <Text.CaptionRegular color="qz-color-text-subtle">{caption}</Text.CaptionRegular>
        {progress !== null && (
          <ProgressBar
            accessibilityLabel="Progress to the next milestone"
            mt={0.5}
            variant="dataPrimary"
            progress={progress}
          />
        )}
      </Box>
    </Row>
  );
}
