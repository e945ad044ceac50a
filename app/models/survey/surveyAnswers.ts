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
 * Returns the survey for the account's age: `d5`, `d90` or `d365`, named after the minimum age in
 * days. Returns undefined for a younger account.
 */
export function getFinancialImprovementSurveyCadence(userAgeInDays: number): string | undefined {
  const days = SURVEY_THRESHOLDS.find((threshold) => userAgeInDays >= threshold);
  return days === undefined ? undefined : `d${days}`;
}
