/*
 * Defines a single mutation that tries to close a financial goal and submits the survey with it.
 */
import { createMutation } from '~/graphql/createMutation';
import { TryCloseFinancialGoalAndSubmitSurveyDocument } from './TryCloseFinancialGoalAndSubmitSurvey.generated';

export const tryCloseFinancialGoal = createMutation(
  () => TryCloseFinancialGoalAndSubmitSurveyDocument,
);
