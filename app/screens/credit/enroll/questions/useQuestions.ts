/*
 * Loads the security questions together with the user's enrollment and verification status.
 * Missing values get defaults: false for the flags, null for the phone number and the error, an
 * empty list for the questions.
 */
import { useQuery } from '~/graphql/useQuery';
import { CreditScoresQuestionScreenDocument } from './CreditScoresQuestionScreen.generated';

/**
 * The further questions in a submission's response are shown as this type too, so the loaded ones
 * are converted to the same capitalized names. Numbers become strings: question 1 gets the number
 * “1”, under which its choice is stored.
 */
export interface Question {
  QuestionType: string;
  Question: string;
  QuestionNumber: string;
  QuestionId: string;
  AnswerOption: readonly { AnswerNumber: string; Answer: string; AnswerChoiceId: string }[];
}

export function useQuestions() {
  // Each set of questions can be answered only once, so it must not come from the cache.
  const [{ data, fetching }, refetch] = useQuery({
    query: CreditScoresQuestionScreenDocument,
    requestPolicy: 'network-only',
    isEssential: true,
  });
  const subscription = data?.viewer?.experianSubscription;
  const check = subscription?.velmorIdVerificationQuestions;
  return {
    loading: fetching || !data,
    // Takes no options, so a caller cannot replace the request policy above.
    refetch: () => refetch(),
    viewerExists: !!data?.viewer,
    isEnrolledWithExperian: subscription?.isEnrolledWithExperian ?? false,
    isVerifiedWithExperian: subscription?.isVerifiedWithExperian ?? false,
    supportPhoneNumber: subscription?.supportPhoneNumber ?? null,
    error: check?.error ?? null,
    questions: (check?.questions ?? []).map((question): Question => ({
      QuestionType: question.questionType ?? '',
      Question: question.question ?? '',
      QuestionNumber: String(question.questionNumber),
      QuestionId: String(question.questionId),
      AnswerOption: question.answerOption.map(({ answerNumber, answer, answerChoiceId }) => ({
        AnswerNumber: answerNumber,
        Answer: answer ?? '',
        AnswerChoiceId: answerChoiceId,
      })),
    })),
  };
}
