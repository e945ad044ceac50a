/*
 * Shows a goal whose setup is unfinished as a card with two ways forward: the row opens the setup
 * modal to complete the goal, and the link opens the delete sheet. Both handlers drop the result
 * of openModal, so the card doesn't wait for either modal.
 */
import { Card, ContentRow, Link, Row, Text } from '~/component-library';
import { deleteFinancialGoal } from '~/components/goals/deleteFinancialGoal';
import { getIconPropsOrDefault } from '~/components/goals/getIconPropsOrDefault';
import type { FinancialGoal } from '~/models/goals/goalKinds';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

export function IncompleteGoalOverviewCard({ goal }: { goal: FinancialGoal }) {
  // The existing goal travels inside currentState and the flow begins at step 0, so setup
  // continues this goal instead of creating another.
  const finish = () =>
    void openModal(Route.AppModal_FinancialGoalsGoalSetup, {
      entryPoint: 'GoalIncomplete',
      mode: 'completeGoalSetUp',
      currentState: { creationModeDetail: { creationMode: 'complete', goal }, step: 0 },
    });
  const remove = () =>
    void openModal(Route.AppModal_FinancialGoalsDeleteGoalSheet, {
      type: 'incomplete',
      goal,
      // Handed over as a callback: nothing is deleted until the sheet calls it.
      onDeleteGoal: () =>
        deleteFinancialGoal({ goalId: goal.id, goalName: goal.name, deletionReason: 'other' }),
    });

  return (
    <Card>
      <ContentRow
        label={goal.name}
        icon={getIconPropsOrDefault(goal.template)}
        indicator="addCircle"
        border
        accessibilityHint="Finish setting up this goal"
        onPress={finish}
      />
      <Row ph={2.5} pv={2} gap={1} alignItems="center">
        <Text.ParagraphRegular flex={1} color="qz-color-text-subtle">
          Not set up yet
        </Text.ParagraphRegular>
        <Link label="Delete" accessibilityLabel={`Delete ${goal.name}`} onPress={remove} />
      </Row>
    </Card>
  );
}
