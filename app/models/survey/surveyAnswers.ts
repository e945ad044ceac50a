import { SURVEY_THRESHOLDS } from './surveyWindows';

export const userSentimentSurveyPrompt = 'Velmor Money helps me make smarter financial decisions.';

export type SurveySentiment = 'agree' | 'neutral' | 'disagree';

const SENTIMENTS = new Map<string, SurveySentiment>([
  ['agree', 'agree'],
  ['Agree', 'agree'],
  ['disagree', 'disagree'],
  ['Disagree', 'disagree'],
]);

export const validateSurveySentimentFromDeepLink = (value: string | undefined): SurveySentiment =>
  SENTIMENTS.get(value ?? '') ?? 'neutral';

/**
 * Returns the latest of the three surveys that the user’s account is old enough for, such as `d90`.
 * Returns undefined for a younger account.
 */
export function getFinancialImprovementSurveyCadence(userAgeInDays: number): string | undefined {
  const days = SURVEY_THRESHOLDS.find((threshold) => userAgeInDays >= threshold);
  return days === undefined ? undefined : `d${days}`;
}
