/*
 * Turns the verdict of a question screen into local state for display, store updates and an
 * analytics event. `QUESTIONS` supplies the store key and the screen to resume at for each
 * question number. The ref guards only the mounted screen, while the saved route outlasts it.
 */
import { useRef, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Route } from '~/navigation/helpers/Route';
import {
  markQuestionCorrect,
  setCurrentRoute,
  type QuizQuestion,
} from '~/state/slices/spendingQuiz/spendingQuizReducer';
import { useReduxDispatch } from '~/state/store/useReduxDispatch';

export type QuestionNumber = 1 | 2 | 3 | 4 | 5;

/**
 * Question 5 has no follow-up screen, so it resumes at the results.
 */
const QUESTIONS: Record<QuestionNumber, { key: QuizQuestion; resumeAt: Route }> = {
  1: { key: 'subscriptions', resumeAt: Route.SpendingQuiz_Question1FollowUp },
  2: { key: 'budget', resumeAt: Route.SpendingQuiz_Question2FollowUp },
  3: { key: 'goals', resumeAt: Route.SpendingQuiz_Question3FollowUp },
  4: { key: 'categorize', resumeAt: Route.SpendingQuiz_Question4FollowUp },
  5: { key: 'features', resumeAt: Route.SpendingQuiz_Results },
};

/**
 * Scores a question once. Saves the progress immediately, so that leaving the quiz does not allow a
 * second attempt.
 */
export function useAnswer(number: QuestionNumber) {
  const dispatch = useReduxDispatch();
  const [isCorrect, setIsCorrect] = useState<boolean | null>(null);
  // A ref, because two quick presses can both run before the next render and would then both still
  // see `isCorrect` as null.
  const isSubmitted = useRef(false);

  const submit = (isRight: boolean): void => {
    if (isSubmitted.current) return;
    isSubmitted.current = true;
    const { key, resumeAt } = QUESTIONS[number];
    setIsCorrect(isRight);
    // Happens for wrong answers too, so both outcomes resume after the question.
    dispatch(setCurrentRoute(resumeAt));
    trackEvent(`Spending Quiz Question ${number}`, { isCorrect: isRight });
    if (isRight) dispatch(markQuestionCorrect(key));
  };
  return { isCorrect, submit };
}
