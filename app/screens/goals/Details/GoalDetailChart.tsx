/*
 * Draws the balance card of a goal in one of two states, chosen by whether the goal has
 * transactions. Without any, it shows a straight line up to the target and, if cash can be added,
 * a button for that. Otherwise it shows the real history, the given transactions and a way to see
 * them all. The touched point is kept in state here because the data hook and the chart both need
 * it.
 */
import { DateTime } from 'luxon';
import { useState, type ComponentProps } from 'react';
import { Box, Button, Card, Text } from '~/component-library';
import { ChartSection } from '~/components/accounts/balance/ChartSection';
import { useChartData } from '~/components/accounts/balance/useChartData';
import { useSetFilteredAccountIdsAndNavigate } from '~/components/transactions/filters/useSetFilteredAccountIdsAndNavigate';
import { CardTransactions } from '~/components/transactions/row/CardTransactions';
import { isOpenFinancialGoal, type SavingsGoal } from '~/models/goals/goalKinds';
import type { getGoalHistory, TransactionEdges } from './getGoalHistory';
import { IdealProgressStateChart } from './IdealProgressStateChart';

interface Props {
  goal: SavingsGoal;
  history: ReturnType<typeof getGoalHistory>;
  transactions: TransactionEdges;
  /** Null while the goal is being closed, because it accepts no deposits then. */
  onAddCash: (() => void) | null;
}

/**
 * Counts whole 30-day months since creation, held between 1 and 12. `diffNow` is negative for a
 * past date, hence the minus. A goal made 95 days ago gives floor(95 / 30) = 3, one made today is
 * raised to 1, and one made two years ago is cut to 12.
 */
const getRangeInMonths = (createdAt: string) =>
  Math.min(12, Math.max(1, Math.floor(-DateTime.fromISO(createdAt).diffNow('days').days / 30)));

export function GoalDetailChart({ goal, history, transactions, onAddCash }: Props) {
  const [touchedCoordinates, setTouchedCoordinates] =
    useState<ComponentProps<typeof ChartSection>['touchedCoordinates']>(null);
  // Called before the early return below, though the empty state doesn't use it, because React
  // needs the same hooks in the same order on every render.
  const chartData = useChartData({
    ...history,
    userSelectedHistoryRange: getRangeInMonths(goal.createdAt),
    touchedCoordinates,
    ensureEndingExtentIsNow: true,
  });
  const showAll = useSetFilteredAccountIdsAndNavigate();

  // A null `onAddCash` removes both the text and the button. An open goal keeps the button but
  // gets no text.
  if (transactions.length === 0) {
    return (
      <Card>
        <Box p={2.5} gap={2}>
          <IdealProgressStateChart targetAmountCent={goal.totalCentsToSave ?? 0} />
          {onAddCash && !isOpenFinancialGoal(goal) && (
            <Box gap={0.5}>
              <Text.LabelRegular>Make a deposit now to get your journey started!</Text.LabelRegular>
              <Text.ParagraphRegular color="qz-color-text-subtle">
                Your savings history will be here. Make your first deposit to get started!
              </Text.ParagraphRegular>
            </Box>
          )}
          {onAddCash && <Button variant="secondary" label="Add Cash" onPress={onAddCash} />}
        </Box>
      </Card>
    );
  }

  return (
    <Card>
      <ChartSection {...{ chartData, touchedCoordinates, setTouchedCoordinates }} />
      <CardTransactions transactions={transactions.map(({ node }) => node)} />
      <Button
        m={2}
        variant="secondary"
        label="View All"
        onPress={() => showAll([goal.config.destinationAccount.id])}
      />
    </Card>
  );
}
