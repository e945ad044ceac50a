/*
 * Lists the visits to the feedback and survey screens, which open with parameters or through the
 * steps in `reason`.
 */
import { nothing, open, see, type Tour } from '../steps.ts';

/**
 * The survey has to be showing before the page inside it is opened.
 */
const reason = [
  open('AppModal_NpsFeedback'),
  see('Ask me later'),
  open('NpsFeedback_QualitativeInput', { score: 9 }),
  see(/primary reason/),
];

/**
 * The two final visits share `reason` with its score of 9, and differ only in the score given to
 * the last page.
 */
export const tour: Tour = {
  AppModal_FinancialGoalsSurveyComment: {
    params: {
      title: 'Tell us more',
      subtitle: 'What would make saving easier?',
      onSubmit: nothing,
    },
  },
  AppModal_FinancialImprovementSurveyFeedback: {
    params: { userAgeInDays: 0, userSentiment: 'agree', source: 'email' },
  },
  AppModal_FinancialImprovementSurveyConfirmation: {
    params: { onCloseConfirmationScreen: nothing },
  },
  AppModal_LeaveFeedback: { params: { feature: 'spending' } },
  AppModal_NpsFeedback: { hosts: 'the steps of the recommendation survey' },
  NpsFeedback_ScorePrompt: { steps: [open('AppModal_NpsFeedback')] },
  NpsFeedback_QualitativeInput: { steps: reason },
  NpsFeedback_Done: [9, 3].map((score) => ({
    name: `score ${score}`,
    steps: [...reason, open('NpsFeedback_Done', { score })],
  })),
  AppModal_VelmorMoneyReferralsFork: {},
  AppModal_CannyScreen: {},
};
