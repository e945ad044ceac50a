/*
 * Pairs a savings goal with its destination account's balance history for the card.
 */
import type { SavingsGoal } from '~/models/goals/goalKinds';

export const getPropsForOpenSavingsGoal = ({ goal }: { goal: SavingsGoal }) => ({
  goal,
  balanceHistory: goal.config.destinationAccount.balanceHistoryFast,
});
