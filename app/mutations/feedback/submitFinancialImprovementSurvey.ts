/*
 * Makes the function that sends the SubmitFinancialImprovementSurvey mutation, without a wrap
 * step.
 */
import { createMutation } from '~/graphql/createMutation';
import { SubmitFinancialImprovementSurveyDocument } from './SubmitFinancialImprovementSurvey.generated';

export const submitFinancialImprovementSurvey = createMutation(
  () => SubmitFinancialImprovementSurveyDocument,
);
