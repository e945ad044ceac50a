/*
 * Turns a credit score into words in two independent ways. One looks for a band in closed
 * segments, and the other picks a coarser range for reporting, which also splits low scores at
 * 500. Both rule out missing scores and the bureau's codes before they compare numbers.
 */
import { SCORE_TEXT_THRESHOLDS } from './thresholds';
import { isUnscorableCode } from './unscorableCodes';

export const MIN_SCORE = 300;
export const MAX_SCORE = 850;

export enum CreditScoreText {
  Excellent = 'Excellent',
  Good = 'Good',
  Fair = 'Fair',
  Poor = 'Poor',
  NoScore = 'No Score',
  Unknown = 'Unknown',
}

const { EXCELLENT_MIN, GOOD_MIN, FAIR_MIN } = SCORE_TEXT_THRESHOLDS;

export const SCORE_SEGMENTS = {
  [CreditScoreText.Unknown]: { order: -1, minScore: -1, maxScore: -1 },
  [CreditScoreText.NoScore]: { order: -1, minScore: -1, maxScore: -1 },
  [CreditScoreText.Poor]: { order: 0, minScore: 0, maxScore: FAIR_MIN - 1 },
  [CreditScoreText.Fair]: { order: 1, minScore: FAIR_MIN, maxScore: GOOD_MIN - 1 },
  [CreditScoreText.Good]: { order: 2, minScore: GOOD_MIN, maxScore: EXCELLENT_MIN - 1 },
  [CreditScoreText.Excellent]: { order: 3, minScore: EXCELLENT_MIN, maxScore: MAX_SCORE },
};

export function getScoreText(score: number | null | undefined): CreditScoreText {
  if (score == null) return CreditScoreText.Unknown;
  // Must come before the search, because codes 1 and 4 would otherwise fall into `Poor`, which
  // covers 0 to 600.
  if (isUnscorableCode(score)) return CreditScoreText.NoScore;
  const band = (Object.keys(SCORE_SEGMENTS) as CreditScoreText[]).find(
    (name) => SCORE_SEGMENTS[name].minScore <= score && score <= SCORE_SEGMENTS[name].maxScore,
  );
  // A score above 850 fits no segment.
  return band ?? CreditScoreText.Unknown;
}

/**
 * Must stay in descending order, because the first minimum that the score reaches wins: 700 misses
 * 781 and stops at 661, `Good`.
 */
const RANGES = [
  [EXCELLENT_MIN, 'Excellent'],
  [GOOD_MIN, 'Good'],
  [FAIR_MIN, 'Fair'],
  [500, 'Poor'],
  [MIN_SCORE, 'Very Poor'],
] as const;

/**
 * Returns the range of a credit score, such as `Very Poor`. For privacy, the app reports this range
 * to the service instead of the exact score.
 */
export function getRangeForScore(score: number | null | undefined): string {
  if (score == null || !Number.isFinite(score) || isUnscorableCode(score)) return 'Unknown';
  return RANGES.find(([min]) => score >= min)?.[1] ?? 'Unknown';
}
