/*
 * Maps links about the dashboard, goals, surveys, widgets and referrals to their actions. Most
 * entries only open a fixed modal or tab. `openGoal` translates a name from the link first, and
 * `answerSurvey` also sends data to the server.
 */
import { submitFinancialImprovementSurvey } from '~/mutations/feedback/submitFinancialImprovementSurvey';
import {
  getFinancialImprovementSurveyCadence,
  userSentimentSurveyPrompt,
  validateSurveySentimentFromDeepLink,
} from '~/models/survey/surveyAnswers';
import { trackFinancialImprovementSurveyAnswerSubmitted } from '~/analytics/trackFinancialImprovementSurveyAnswerSubmitted';
import { shareVelmorMoneyWithReferral } from '~/components/referral/shareVelmorMoneyWithReferral';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import {
  isIOS17OrHigher,
  openWidgetInstructionSheet,
} from '~/navigation/helpers/widgets/widgetInstructions';
import { GoalKeyToEnumMap } from './GoalKeyToEnumMap';
import type { DeepLinkAction, DeepLinkActions } from '../DeepLinkAction';
import { fromWidget, modal, tab } from '../open';
import { parseIntegerValue } from '../readQuery';

const openGoal: DeepLinkAction = ({ params }) => {
  // The lookup ignores case: `Save` becomes `save`, which maps to `savings`. A goal that isn't in
  // the map opens the dashboard tab instead.
  const name = GoalKeyToEnumMap.get((params.goal ?? '').toLowerCase());
  return name === undefined
    ? jumpToHomeScreen(Route.Home_Dashboard)
    : openModal(Route.AppModal_Goals, { name });
};

/**
 * Submits a survey answer that the user has chosen in an email, and opens a sheet that asks for the
 * reason.
 */
const answerSurvey: DeepLinkAction = ({ params }) => {
  // An age that can't be parsed counts as 0, which then also decides the cadence that is submitted
  // below.
  const userAgeInDays = parseIntegerValue(params.userAgeInDays) ?? 0;
  const userSentiment = validateSurveySentimentFromDeepLink(params.userSentiment);
  const answer = { userAgeInDays, userSentiment, source: 'email' } as const;
  // Isn't awaited, so the sheet doesn't depend on the submission.
  void openModal(Route.AppModal_FinancialImprovementSurveyFeedback, answer);
  trackFinancialImprovementSurveyAnswerSubmitted(answer);
  // A failed submission is dropped without a message or a log entry. The analytics event above is
  // sent before the outcome is known, so it can count an answer that the server never stored.
  submitFinancialImprovementSurvey({
    surveySentiment: userSentiment,
    source: 'email',
    cadence: getFinancialImprovementSurveyCadence(userAgeInDays),
    question: userSentimentSurveyPrompt,
  }).catch(() => undefined);
};

/**
 * `/widgets/instructions` opens nothing while `isIOS17OrHigher` returns false. `/dashboard` is the
 * one entry wrapped in `fromWidget`.
 */
export const dashboardActions: DeepLinkActions = {
  '/dashboard': fromWidget(Route.Home_Dashboard, tab(Route.Home_Dashboard)),
  '/dashboard/customizeDashboard': modal(Route.AppModal_CustomizeDashboard),
  '/dashboard/categoryReview': modal(Route.AppModal_ReviewCategories),
  '/dashboard/weeklyReplay': modal(Route.AppModal_WeeklyReview),
  '/dashboard/challenges': modal(Route.AppModal_Challenges, { entryPoint: 'dashboard' }),
  '/dashboard/goals/:goal': openGoal,
  '/dashboard/financialImprovementSurvey/:userAgeInDays/:userSentiment': answerSurvey,
  '/widgets/instructions': () => (isIOS17OrHigher() ? openWidgetInstructionSheet({}) : undefined),
  '/link/widgets': modal(Route.AppModal_WidgetSplash),
  '/link/learning': tab(Route.Home_Learning),
  '/link/shareVelmorMoney': () => shareVelmorMoneyWithReferral(),
  '/link/referralFork': modal(Route.AppModal_VelmorMoneyReferralsFork, {}),
};
