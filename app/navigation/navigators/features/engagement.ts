/*
 * Ties the challenge, streak, review, survey and feedback routes to the params they take and to
 * the code that renders them. The interface half exists only at compile time; the engagement
 * object holds one async loader per declared route, each importing a module on demand and picking
 * one named export from it. A few entries resolve to navigators instead of single screens, and the
 * routes that share their prefix, such as those starting with NpsFeedback_, sit beside them in the
 * same flat map.
 */
import { Route } from '~/navigation/helpers/Route';
import type { ChallengeCompleted } from '~/screens/challenges/ChallengeCompleted';
import type { ChallengeProfileSheet } from '~/screens/challenges/sheets/ChallengeProfileSheet';
import type { ChallengesSpendingSheet } from '~/screens/challenges/sheets/ChallengesSpendingSheet';
import type { JoinChallengeSheet } from '~/screens/challenges/sheets/JoinChallengeSheet';
import type { LeaveFeedbackScreen } from '~/screens/feedback/LeaveFeedbackScreen';
import type { SurveyCommentSheet } from '~/screens/feedback/SurveyCommentSheet';
import type { FinancialImprovementSurveyConfirmationScreen } from '~/screens/feedback/survey/FinancialImprovementSurveyConfirmationScreen';
import type { FinancialImprovementSurveyFeedbackScreen } from '~/screens/feedback/survey/FinancialImprovementSurveyFeedbackScreen';
import type { ChallengesHost, ChallengesParams } from '../engagement/ChallengesNavigator';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    /**
     * The survey and feedback keys in this interface are also declared in feedback.ts. TypeScript
     * accepts a repeated property in a merged interface only when both types are identical, so a
     * change to one of these params has to be made in both places or compilation fails.
     */
    [Route.AppModal_FinancialGoalsSurveyComment]: ParamsFrom<typeof SurveyCommentSheet>;
    /**
     * ChallengesParams and ChallengesHost come from the navigator's own module through a type-only
     * import, so using them here does not pull the navigator in at startup.
     */
    [Route.AppModal_Challenges]: ChallengesParams;
    [Route.ChallengesEntry]: ChallengesHost;
    /**
     * Unlike ChallengesEntry, this route may be opened with no params at all, so code reading the
     * host has to handle undefined first.
     */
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
    /**
     * The score is required here and on the Done route, while the prompt route takes nothing:
     * whoever navigates must hand the number on explicitly, for example { score: 9 }. The type
     * sets no range.
     */
    [Route.NpsFeedback_QualitativeInput]: { score: number };
    [Route.NpsFeedback_Done]: { score: number };
    /**
     * Allows either no params or an empty object; a named property would need a value of type
     * never, so passing real data is a compile error.
     */
    [Route.AppModal_VelmorMoneyReferralsFork]: Record<string, never> | undefined;
    [Route.AppModal_CannyScreen]: undefined;
  }
}

/**
 * Loaders do no error handling of their own: if an import fails, the returned promise rejects and
 * the caller has to deal with it.
 */
export const engagement = {
  [Route.AppModal_FinancialGoalsSurveyComment]: async () =>
    (await import('~/screens/feedback/SurveyCommentSheet')).SurveyCommentSheet,
  // Resolves to a navigator, taken from the same module that supplies the ChallengesParams type
  // above.
  [Route.AppModal_Challenges]: async () =>
    (await import('../engagement/ChallengesNavigator')).ModalChallengesNavigator,
  [Route.ChallengesEntry]: async () =>
    (await import('~/screens/challenges/flow/Challenges')).Challenges,
  [Route.ChallengesConfirmation]: async () =>
    (await import('~/screens/challenges/flow/ChallengeAccepted')).ChallengeAccepted,
  [Route.AppModal_JoinChallengeSheet]: async () =>
    (await import('~/screens/challenges/sheets/JoinChallengeSheet')).JoinChallengeSheet,
  [Route.AppModal_ChallengesSpendingSheet]: async () =>
    (await import('~/screens/challenges/sheets/ChallengesSpendingSheet')).ChallengesSpendingSheet,
  [Route.AppModal_ChallengeSheet]: async () =>
    (await import('~/screens/challenges/sheets/ChallengeSheet')).ChallengeSheet,
  [Route.AppModal_ChallengeProfileSheet]: async () =>
    (await import('~/screens/challenges/sheets/ChallengeProfileSheet')).ChallengeProfileSheet,
  [Route.AppModal_ChallengeCompleted]: async () =>
    (await import('~/screens/challenges/ChallengeCompleted')).ChallengeCompleted,
  [Route.AppModal_ChallengesFeedback]: async () =>
    (await import('~/screens/challenges/feedback/ChallengesFeedback')).ChallengesFeedback,
  [Route.AppModal_ChallengesFeedbackWhyNot]: async () =>
    (await import('~/screens/challenges/feedback/ChallengesFeedbackWhyNot'))
      .ChallengesFeedbackWhyNot,
  [Route.AppModal_ChallengesFeedbackWeeklySnapshot]: async () =>
    (await import('~/screens/challenges/feedback/ChallengesFeedbackWeeklySnapshot'))
      .ChallengesFeedbackWeeklySnapshot,
  [Route.AppModal_StreaksDetailSheet]: async () =>
    (await import('~/screens/streaks/StreaksDetailSheet')).StreaksDetailSheet,
  [Route.AppModal_WeeklyReview]: async () =>
    (await import('~/screens/weeklyReview/WeeklyReviewScreen')).WeeklyReviewScreen,
  // The export ends in Connection, not in Screen or Sheet like many of its neighbours, so search
  // by the route key when tracing it.
  [Route.AppModal_ReviewCategories]: async () =>
    (await import('~/screens/categoryReview/ReviewCategoriesConnection'))
      .ReviewCategoriesConnection,
  [Route.AppModal_FinancialImprovementSurveyFeedback]: async () =>
    (await import('~/screens/feedback/survey/FinancialImprovementSurveyFeedbackScreen'))
      .FinancialImprovementSurveyFeedbackScreen,
  [Route.AppModal_FinancialImprovementSurveyConfirmation]: async () =>
    (await import('~/screens/feedback/survey/FinancialImprovementSurveyConfirmationScreen'))
      .FinancialImprovementSurveyConfirmationScreen,
  [Route.AppModal_LeaveFeedback]: async () =>
    (await import('~/screens/feedback/LeaveFeedbackScreen')).LeaveFeedbackScreen,
  [Route.AppModal_NpsFeedback]: async () =>
    (await import('../engagement/NpsFeedbackNavigator')).NpsFeedbackNavigator,
  // Route and component names differ in this flow: ScorePrompt loads NpsQuantitativeInput, and
  // QualitativeInput loads NpsQualitativeInput.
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
