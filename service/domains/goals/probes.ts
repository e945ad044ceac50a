/*
 * Tells the probes which goal ids and input values to use, and prepares goals in states that they
 * need. The id queries take the user as their parameter and use `plan_id` to tell goals that are
 * set up from those that are only started.
 */
import type { Probes } from '../../domain.ts';
import { closeGoal, setUpGoal, startGoal } from './goals.ts';

const GOALS = 'SELECT id FROM financial_goals WHERE user_id = ?';
/**
 * Has no target, so an input with this config needs no `totalCentsToSave`.
 */
const OPEN = { automatedOpenSavings: { riskTolerance: 'moderate' } } as const;

export default {
  ids: {
    goal: { sql: `${GOALS} AND plan_id IS NOT NULL`, names: ['goal.id'] },
    anyGoal: { sql: GOALS, names: ['CloseFinancialGoalInput.goalId'] },
    incompleteGoal: {
      sql: `${GOALS} AND plan_id IS NULL`,
      names: ['CompleteSavingsGoalSetUpInput.goalId'],
    },
    template: { sql: 'SELECT 1', names: ['IncompleteSetupGoalInput.id'] },
  },
  prepare(context) {
    // Goes through start, setup and closing in the order a user would, which leaves a closed goal
    // that once had a plan, a reason and feedback.
    const goalId = setUpGoal(context, startGoal(context, 'Old Bike', null), {
      goalName: 'Old Bike',
      config: OPEN,
      sourceAccountNodeId: 'account_sam_checking',
      minimumSourceBalanceCents: 10_000,
    });
    closeGoal(context, {
      goalId,
      deletionReason: 'reached_goal',
      freeformDeletionFeedback: 'It rides well',
    });
    // Makes `dayOfReaching` treat transfers with an id up to 1 as the opening balance, as if the
    // target had been set after them.
    context.db.exec(
      `UPDATE financial_goals SET target_set_after = 1 WHERE name = 'Trip to Lisbon'`,
    );
  },
  notIds: ['SubmitFinancialGoalSurveyResponseInput.contextId'],
  values: {
    surveySlug: 'financial-goals-withdrawal-survey',
    'SubmitFinancialGoalSurveyResponseInput.selection': 'other',
    'CreateSavingsGoalInput.config': OPEN,
    'CreateSavingsGoalInput.firstName': 'Samira',
    'CreateSavingsGoalInput.lastName': 'Okafor',
    'CompleteSavingsGoalSetUpInput.config': OPEN,
    minimumSourceBalanceCents: 10_000,
  },
} satisfies Probes;
