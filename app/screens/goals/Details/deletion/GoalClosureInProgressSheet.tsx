/*
 * Tells the user that a goal is waiting to be closed. The sentence comes from
 * describeWaitingClosure, and the withdrawal card appears under the same condition as that
 * sentence's clause about the remaining balance: more than 0 cents saved.
 */
import { Box, Button, Text } from '~/component-library';
import type { SavingsGoal } from '~/models/goals/goalKinds';
import { describeWaitingClosure } from './closureTexts';
import { RemainingBalanceWithdrawalCard } from './RemainingBalanceWithdrawalCard';

export const GoalClosureInProgressSheet = ({
  goal,
  onDone,
}: {
  goal: SavingsGoal;
  onDone: () => void;
}) => (
  <Box p={3} gap={2}>
    <Text.LabelLarge weight="demibold" align="center" accessibilityRole="header">
      Goal closure in progress
    </Text.LabelLarge>
    <Text.ParagraphLarge align="center" color="qz-color-text-subtle">
      {describeWaitingClosure(goal)}
    </Text.ParagraphLarge>
    {goal.currentCentsSaved > 0 && (
      <RemainingBalanceWithdrawalCard goal={goal} closureStatus="marked_for_closure" />
    )}
    <Button mt={1} label="Done" onPress={onDone} />
  </Box>
);
