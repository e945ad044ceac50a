import { Route } from '~/navigation/helpers/Route';
import type { SurveyCommentSheet } from '~/screens/Feedback/SurveyCommentSheet';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.AppModal_FinancialGoalsSurveyComment]: ParamsFrom<typeof SurveyCommentSheet>;
  }
}

export const engagement = {
  [Route.AppModal_FinancialGoalsSurveyComment]: async () =>
    (await import('~/screens/Feedback/SurveyCommentSheet')).SurveyCommentSheet,
} satisfies ScreenLoaders;
