/*
 * Makes the function that sends the SubmitFeedbackV2 mutation, without a wrap step.
 */
import { createMutation } from '~/graphql/createMutation';
import { SubmitFeedbackV2Document } from './SubmitFeedbackV2.generated';

export const submitFeedbackV2 = createMutation(() => SubmitFeedbackV2Document);
