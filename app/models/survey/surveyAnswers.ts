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

/** The survey comes in three windows of an account's age; a younger account is in none. */
export function getFinancialImprovementSurveyCadence(userAgeInDays: number): string | undefined {
  const days = SURVEY_THRESHOLDS.find((threshold) => userAgeInDays >= threshold);
  return days === undefined ? undefined : `d${days}`;
}
