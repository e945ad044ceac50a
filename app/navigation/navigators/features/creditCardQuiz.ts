/*
 * Types the steps of the credit card quiz and lazily loads the navigator that hosts them. The
 * answers travel from step to step as route params of one shared type, `QuizParams`. Only the
 * modal route has a loader here.
 */
import type { CreditCardQuizAnswers } from '~/models/offers/creditCardQuiz';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenLoaders } from '../screenTypes';

/**
 * The user's answers so far. Keep the name `inputValues`, because crash reports leave out the
 * parameter with this name.
 */
export type QuizParams = { inputValues: CreditCardQuizAnswers } | undefined;

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.AppModal_CreditCardQuiz]: undefined;
    /**
     * The seven steps may all be opened without params, so a step can't assume that earlier
     * answers exist.
     */
    [Route.CreditCardQuiz_Introduction]: QuizParams;
    [Route.CreditCardQuiz_DesiredBenefits]: QuizParams;
    [Route.CreditCardQuiz_ExpenditureAmount]: QuizParams;
    [Route.CreditCardQuiz_PrimaryUse]: QuizParams;
    [Route.CreditCardQuiz_CreditScore]: QuizParams;
    [Route.CreditCardQuiz_Complete]: QuizParams;
    [Route.CreditCardQuiz_Results]: QuizParams;
  }
}

export const creditCardQuiz = {
  [Route.AppModal_CreditCardQuiz]: async () =>
    (await import('../creditCardQuiz/CreditCardQuizNavigator')).CreditCardQuizNavigator,
} satisfies ScreenLoaders;
