/*
 * Shows a savings goal as a card with its name, amount, progress ring and a row of milestone
 * badges. The values arrive ready for display from `getPropsForSavingsGoal`, whose return type is
 * also the prop type, so a change there affects this card directly. `GoalCardFrame` adds the press
 * behavior and the status notes.
 */
import { Box, ProgressRing, Row, Text, useMediaQueries } from '~/component-library';
import { orderMilestoneAchievements } from '~/models/goals/milestones';
import { MilestoneSvg } from '../MilestoneSvg';
import type { getPropsForSavingsGoal } from './getPropsForSavingsGoal';
import { GoalCardFrame } from './GoalCardFrame';

/** The horizontal padding of the page and the card together, in px. */
const INSETS = 80;

export function BaseGoalOverviewCard({
  goal,
  progressPercent,
  primaryText,
  subText,
  milestones,
  iconName,
}: ReturnType<typeof getPropsForSavingsGoal>) {
  const isComplete = progressPercent >= 100;
  // The text of a complete goal is smaller and may wrap, while an unfinished goal's amount stays
  // on one line and shrinks to fit.
  const Amount = isComplete ? Text.HeadingXSmall : Text.HeadingRegular;
  const ladder = orderMilestoneAchievements({ milestones });
  // Rounding down keeps the badges within the row. With eight badges, a 375 px screen gives 295 /
  // 8, so 36 px each, and a 390 px screen gives 38 px.
  const size = Math.min(38, Math.floor((useMediaQueries().screenWidth - INSETS) / ladder.length));

  return (
    <GoalCardFrame goal={goal} summary={`${primaryText} ${subText}`}>
      <Row alignItems="center" gap={2}>
        <Box flex={1} gap={0.5}>
          <Text.LabelSmall numberOfLines={1}>{goal.name}</Text.LabelSmall>
          <Amount numberOfLines={isComplete ? undefined : 1} adjustsFontSizeToFit={!isComplete}>
            {primaryText}
          </Amount>
          <Text.ParagraphRegular color="qz-color-text-subtle">{subText}</Text.ParagraphRegular>
        </Box>
        <ProgressRing
          accessibilityLabel="Progress to the target"
          size="medium"
          variant={isComplete ? 'success' : 'dataPrimary'}
          progress={progressPercent / 100}
          iconKey={iconName}
        />
      </Row>
      <Row justifyContent="space-between">
        {ladder.map(({ key, achieved }) => (
          <MilestoneSvg key={key} milestoneKey={key} size={size} achieved={achieved} />
        ))}
      </Row>
    </GoalCardFrame>
  );
}
