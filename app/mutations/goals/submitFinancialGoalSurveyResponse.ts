/*
 * Defines the mutation that sends the user's response to a financial goal survey.
 */
import { createMutation } from '~/graphql/createMutation';
import { SubmitFinancialGoalSurveyResponseDocument } from './SubmitFinancialGoalSurveyResponse.generated';

export const submitFinancialGoalSurveyResponse = createMutation(
  () => SubmitFinancialGoalSurveyResponseDocument,
);
