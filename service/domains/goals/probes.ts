import type { Probes } from '../../domain.ts';

const GOALS = 'SELECT id FROM financial_goals WHERE user_id = ?';
const OPEN = { automatedOpenSavings: { riskTolerance: 'moderate' } };

export default {
  ids: {
    goal: { sql: `${GOALS} AND plan_id IS NOT NULL`, names: ['goal.id'] },
    incompleteGoal: {
      sql: `${GOALS} AND plan_id IS NULL`,
      names: ['CompleteSavingsGoalSetUpInput.goalId'],
    },
    template: { sql: 'SELECT 1', names: ['IncompleteSetupGoalInput.id'] },
  },
  notIds: ['SubmitFinancialGoalSurveyResponseInput.contextId'],
  values: {
    'CreateSavingsGoalInput.config': OPEN,
    'CompleteSavingsGoalSetUpInput.config': OPEN,
    minimumSourceBalanceCents: 10_000,
  },
} satisfies Probes;
