import { Route } from '~/navigation/helpers/Route';
import type { ChallengeCompleted } from '~/screens/Challenges/ChallengeCompleted';
import type { ChallengeProfileSheet } from '~/screens/Challenges/sheets/ChallengeProfileSheet';
import type { ChallengesSpendingSheet } from '~/screens/Challenges/sheets/ChallengesSpendingSheet';
import type { JoinChallengeSheet } from '~/screens/Challenges/sheets/JoinChallengeSheet';
import type { LeaveFeedbackScreen } from '~/screens/Feedback/LeaveFeedbackScreen';
import type { SurveyCommentSheet } from '~/screens/Feedback/SurveyCommentSheet';
import type { FinancialImprovementSurveyConfirmationScreen } from '~/screens/Feedback/survey/FinancialImprovementSurveyConfirmationScreen';
import type { FinancialImprovementSurveyFeedbackScreen } from '~/screens/Feedback/survey/FinancialImprovementSurveyFeedbackScreen';
import type { ChallengesHost, ChallengesParams } from '../engagement/ChallengesNavigator';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.AppModal_FinancialGoalsSurveyComment]: ParamsFrom<typeof SurveyCommentSheet>;
    [Route.AppModal_Challenges]: ChallengesParams;
    [Route.ChallengesEntry]: ChallengesHost;
    [Route.ChallengesConfirmation]: ChallengesHost | undefined;
    [Route.AppModal_JoinChallengeSheet]: ParamsFrom<typeof JoinChallengeSheet>;
    [Route.AppModal_ChallengesSpendingSheet]: ParamsFrom<typeof ChallengesSpendingSheet>;
    [Route.AppModal_ChallengeSheet]: undefined;
    [Route.AppModal_ChallengeProfileSheet]: ParamsFrom<typeof ChallengeProfileSheet>;
    [Route.AppModal_ChallengeCompleted]: ParamsFrom<typeof ChallengeCompleted>;
    [Route.AppModal_ChallengesFeedback]: undefined;
    [Route.AppModal_ChallengesFeedbackWhyNot]: undefined;
    [Route.AppModal_ChallengesFeedbackWeeklySnapshot]: undefined;
    [Route.AppModal_StreaksDetailSheet]: undefined;
    [Route.AppModal_WeeklyReview]: undefined;
    [Route.AppModal_ReviewCategories]: undefined;
    [Route.AppModal_FinancialImprovementSurveyFeedback]: ParamsFrom<
      typeof FinancialImprovementSurveyFeedbackScreen
    >;
    [Route.AppModal_FinancialImprovementSurveyConfirmation]: ParamsFrom<
      typeof FinancialImprovementSurveyConfirmationScreen
    >;
    [Route.AppModal_LeaveFeedback]: ParamsFrom<typeof LeaveFeedbackScreen>;
    [Route.AppModal_NpsFeedback]: undefined;
    [Route.NpsFeedback_ScorePrompt]: undefined;
    [Route.NpsFeedback_QualitativeInput]: { score: number };
    [Route.NpsFeedback_Done]: { score: number };
    [Route.AppModal_VelmorMoneyReferralsFork]: Record<string, never> | undefined;
    [Route.AppModal_CannyScreen]: undefined;
  }
}

export const engagement = {
  [Route.AppModal_FinancialGoalsSurveyComment]: async () =>
    (await import('~/screens/Feedback/SurveyCommentSheet')).SurveyCommentSheet,
  [Route.AppModal_Challenges]: async () =>
    (await import('../engagement/ChallengesNavigator')).ModalChallengesNavigator,
  [Route.ChallengesEntry]: async () =>
    (await import('~/screens/Challenges/flow/Challenges')).Challenges,
  [Route.ChallengesConfirmation]: async () =>
    (await import('~/screens/Challenges/flow/ChallengeAccepted')).ChallengeAccepted,
  [Route.AppModal_JoinChallengeSheet]: async () =>
    (await import('~/screens/Challenges/sheets/JoinChallengeSheet')).JoinChallengeSheet,
  [Route.AppModal_ChallengesSpendingSheet]: async () =>
    (await import('~/screens/Challenges/sheets/ChallengesSpendingSheet')).ChallengesSpendingSheet,
  [Route.AppModal_ChallengeSheet]: async () =>
    (await import('~/screens/Challenges/sheets/ChallengeSheet')).ChallengeSheet,
  [Route.AppModal_ChallengeProfileSheet]: async () =>
    (await import('~/screens/Challenges/sheets/ChallengeProfileSheet')).ChallengeProfileSheet,
  [Route.AppModal_ChallengeCompleted]: async () =>
    (await import('~/screens/Challenges/ChallengeCompleted')).ChallengeCompleted,
  [Route.AppModal_ChallengesFeedback]: async () =>
    (await import('~/screens/Challenges/feedback/ChallengesFeedback')).ChallengesFeedback,
  [Route.AppModal_ChallengesFeedbackWhyNot]: async () =>
    (await import('~/screens/Challenges/feedback/ChallengesFeedbackWhyNot'))
      .ChallengesFeedbackWhyNot,
  [Route.AppModal_ChallengesFeedbackWeeklySnapshot]: async () =>
    (await import('~/screens/Challenges/feedback/ChallengesFeedbackWeeklySnapshot'))
      .ChallengesFeedbackWeeklySnapshot,
  [Route.AppModal_StreaksDetailSheet]: async () =>
    (await import('~/screens/Streaks/StreaksDetailSheet')).StreaksDetailSheet,
  [Route.AppModal_WeeklyReview]: async () =>
    (await import('~/screens/WeeklyReview/WeeklyReviewScreen')).WeeklyReviewScreen,
  [Route.AppModal_ReviewCategories]: async () =>
    (await import('~/screens/CategoryReview/ReviewCategoriesConnection'))
      .ReviewCategoriesConnection,
  [Route.AppModal_FinancialImprovementSurveyFeedback]: async () =>
    (await import('~/screens/Feedback/survey/FinancialImprovementSurveyFeedbackScreen'))
      .FinancialImprovementSurveyFeedbackScreen,
  [Route.AppModal_FinancialImprovementSurveyConfirmation]: async () =>
    (await import('~/screens/Feedback/survey/FinancialImprovementSurveyConfirmationScreen'))
      .FinancialImprovementSurveyConfirmationScreen,
  [Route.AppModal_LeaveFeedback]: async () =>
    (await import('~/screens/Feedback/LeaveFeedbackScreen')).LeaveFeedbackScreen,
  [Route.AppModal_NpsFeedback]: async () =>
    (await import('../engagement/NpsFeedbackNavigator')).NpsFeedbackNavigator,
  [Route.NpsFeedback_ScorePrompt]: async () =>
    (await import('~/screens/Feedback/nps/NpsQuantitativeInput')).NpsQuantitativeInput,
  [Route.NpsFeedback_QualitativeInput]: async () =>
    (await import('~/screens/Feedback/nps/NpsQualitativeInput')).NpsQualitativeInput,
  [Route.NpsFeedback_Done]: async () => (await import('~/screens/Feedback/nps/NpsDone')).NpsDone,
  [Route.AppModal_VelmorMoneyReferralsFork]: async () =>
    (await import('~/screens/Feedback/VelmorMoneyReferralsFork')).VelmorMoneyReferralsFork,
  [Route.AppModal_CannyScreen]: async () =>
    (await import('~/screens/Feedback/CannyScreen')).CannyScreen,
} satisfies ScreenLoaders;
