/*
 * Declares the survey, general feedback and NPS routes, giving each a params type and a loader
 * that imports its component on first use. Every key here also appears in engagement.ts, so the
 * two files describe the same routes to one merged RouteParams interface and their types must stay
 * in step.
 */
import { Route } from '~/navigation/helpers/Route';
import type { LeaveFeedbackScreen } from '~/screens/feedback/LeaveFeedbackScreen';
import type { SurveyCommentSheet } from '~/screens/feedback/SurveyCommentSheet';
import type { FinancialImprovementSurveyConfirmationScreen } from '~/screens/feedback/survey/FinancialImprovementSurveyConfirmationScreen';
import type { FinancialImprovementSurveyFeedbackScreen } from '~/screens/feedback/survey/FinancialImprovementSurveyFeedbackScreen';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    /**
     * Repeats the declaration in engagement.ts word for word; a differing type for the same key
     * would be rejected when the interfaces merge.
     */
    [Route.AppModal_FinancialGoalsSurveyComment]: ParamsFrom<typeof SurveyCommentSheet>;
    [Route.AppModal_FinancialImprovementSurveyFeedback]: ParamsFrom<
      typeof FinancialImprovementSurveyFeedbackScreen
    >;
    [Route.AppModal_FinancialImprovementSurveyConfirmation]: ParamsFrom<
      typeof FinancialImprovementSurveyConfirmationScreen
    >;
    [Route.AppModal_LeaveFeedback]: ParamsFrom<typeof LeaveFeedbackScreen>;
    [Route.AppModal_NpsFeedback]: undefined;
    [Route.NpsFeedback_ScorePrompt]: undefined;
    /**
     * Score must be supplied again for each of these two routes, since params belong to one route
     * and are not shared through this type.
     */
    [Route.NpsFeedback_QualitativeInput]: { score: number };
    [Route.NpsFeedback_Done]: { score: number };
    [Route.AppModal_VelmorMoneyReferralsFork]: Record<string, never> | undefined;
    [Route.AppModal_CannyScreen]: undefined;
  }
}

/**
 * The keys overlap with the engagement map. If both objects are spread into one, the later spread
 * silently supplies the loader for each shared key.
 */
export const feedback = {
  [Route.AppModal_FinancialGoalsSurveyComment]: async () =>
    (await import('~/screens/feedback/SurveyCommentSheet')).SurveyCommentSheet,
  [Route.AppModal_FinancialImprovementSurveyFeedback]: async () =>
    (await import('~/screens/feedback/survey/FinancialImprovementSurveyFeedbackScreen'))
      .FinancialImprovementSurveyFeedbackScreen,
  [Route.AppModal_FinancialImprovementSurveyConfirmation]: async () =>
    (await import('~/screens/feedback/survey/FinancialImprovementSurveyConfirmationScreen'))
      .FinancialImprovementSurveyConfirmationScreen,
  [Route.AppModal_LeaveFeedback]: async () =>
    (await import('~/screens/feedback/LeaveFeedbackScreen')).LeaveFeedbackScreen,
  // Loads the navigator from the feedback folder, whereas the engagement entry for this same key
  // uses the engagement folder, so check which map supplies the route before editing either.
  [Route.AppModal_NpsFeedback]: async () =>
    (await import('../feedback/NpsFeedbackNavigator')).NpsFeedbackNavigator,
  [Route.NpsFeedback_ScorePrompt]: async () =>
    (await import('~/screens/feedback/nps/NpsQuantitativeInput')).NpsQuantitativeInput,
  [Route.NpsFeedback_QualitativeInput]: async () =>
    (await import('~/screens/feedback/nps/NpsQualitativeInput')).NpsQualitativeInput,
  [Route.NpsFeedback_Done]: async () => (await import('~/screens/feedback/nps/NpsDone')).NpsDone,
  [Route.AppModal_VelmorMoneyReferralsFork]: async () =>
    (await import('~/screens/feedback/VelmorMoneyReferralsFork')).VelmorMoneyReferralsFork,
  [Route.AppModal_CannyScreen]: async () =>
    (await import('~/screens/feedback/CannyScreen')).CannyScreen,
} satisfies ScreenLoaders;
