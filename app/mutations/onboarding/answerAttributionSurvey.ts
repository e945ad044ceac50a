/*
 * Defines the mutation that sends the user's answer to the attribution survey.
 */
import { createMutation } from '~/graphql/createMutation';
import { AnswerAttributionSurveyDocument } from './AnswerAttributionSurvey.generated';

export const answerAttributionSurvey = createMutation(() => AnswerAttributionSurveyDocument);
