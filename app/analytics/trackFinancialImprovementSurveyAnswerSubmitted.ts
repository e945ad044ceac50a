/*
 * Reports the answer to the sentiment survey, together with the question's text.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { userSentimentSurveyPrompt, type SurveySentiment } from '~/models/survey/surveyAnswers';

interface Answer {
  /**
   * Sent as text, so 12 becomes "12". The conversion must follow the spread of the answer, or the
   * number would replace it.
   */
  userAgeInDays: number;
  userSentiment: SurveySentiment;
  source: 'app' | 'email';
}

export const trackFinancialImprovementSurveyAnswerSubmitted = (answer: Answer): void =>
  trackEvent('User Sentiment Survey Answer Submitted', {
    ...answer,
    userAgeInDays: String(answer.userAgeInDays),
    question: userSentimentSurveyPrompt,
  });
