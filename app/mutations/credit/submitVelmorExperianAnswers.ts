/*
 * Sends identity answers and flattens the reply into a result whose four fields are always
 * present.
 */
import { createMutation } from '~/graphql/createMutation';
import { SubmitVelmorExperianAnswersDocument } from './SubmitVelmorExperianAnswers.generated';

const send = createMutation(() => SubmitVelmorExperianAnswersDocument);

export async function submitVelmorExperianAnswers(input: Parameters<typeof send>[0]) {
  // A reply without data becomes success false, error null, moreQuestions false and questionData
  // null. An empty error string also becomes null.
  const answer = (await send(input)).data?.submitVelmorExperianAnswers;
  return {
    success: answer?.success ?? false,
    error: answer?.error || null,
    moreQuestions: answer?.moreQuestions ?? false,
    questionData: answer?.questionData ?? null,
  };
}
