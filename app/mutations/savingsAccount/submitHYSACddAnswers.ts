/*
 * Defines the mutation that submits the user's CDD answers for an HYSA.
 */
import { createMutation } from '~/graphql/createMutation';
import { SubmitHysaCddAnswersDocument } from './SubmitHYSACddAnswers.generated';

export const submitHYSACddAnswers = createMutation(() => SubmitHysaCddAnswersDocument);
