/*
 * Sends the PauseAllFinancialGoals mutation.
 */
import { createMutation } from '~/graphql/createMutation';
import { PauseAllFinancialGoalsDocument } from './PauseAllFinancialGoals.generated';

export const pauseAllFinancialGoals = createMutation(() => ({
  query: PauseAllFinancialGoalsDocument,
  // Supplies the empty variables, so callers name no goals.
  wrap: (run) => () => run({}),
}));
