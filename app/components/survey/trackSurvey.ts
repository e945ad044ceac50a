/*
 * Sends the analytics events of the sentiment survey, each with the question that was asked. Ages
 * are sent as strings.
 */
import { trackEvent } from '~/analytics/trackEvent';
import {
  type SurveySentiment,
  userSentimentSurveyPrompt as question,
} from '~/models/survey/surveyAnswers';

interface FreeResponse {
  userAgeInDays: number;
  userSentiment: SurveySentiment;
  userFeedback: string;
  source: 'app' | 'email';
}

export const trackEligibleForFinancialImprovementSurvey = (userAgeInDays: number): void =>
  trackEvent('User Sentiment Survey Eligible', { userAgeInDays: String(userAgeInDays), question });

export const trackFinancialImprovementSurveyDismissed = (): void =>
  trackEvent('User Sentiment Survey Dismissed', { question });

/**
 * The age must come after the spread, because the string then replaces the number that `response`
 * contains.
 */
export const trackFinancialImprovementSurveyFreeResponseSubmitted = (
  response: FreeResponse,
): void =>
  trackEvent('User Sentiment Survey Free Response Submitted', {
    ...response,
    userAgeInDays: String(response.userAgeInDays),
    question,
  });
