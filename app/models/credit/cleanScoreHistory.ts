/*
 * Prepares a score history for display by dropping unusable points and repeated scores. Both
 * filters sort the points newest first and return them in that order, which their comparisons rely
 * on.
 */
import { DateTime } from 'luxon';
import type { ScorePoint } from './CreditReport';
import { MAX_SCORE, MIN_SCORE } from './scoreBands';
import { sortByDate } from './sortByDate';
import { isUnscorableCode } from './unscorableCodes';

export const MIN_DAYS_BETWEEN_EQUIVALENT_SCORE_EVENTS = 28;

/**
 * Text that does not start with a number gives `NaN`, which fails both comparisons in
 * `hasValidScore`.
 */
export const readScore = ({ score }: { score: string | number }) =>
  Number.parseInt(String(score), 10);

export const hasValidScore = (point: { score: string | number }) =>
  readScore(point) >= MIN_SCORE && readScore(point) <= MAX_SCORE;

const newestFirst = (points: readonly ScorePoint[]) =>
  sortByDate(points, (point) => point.score_date);

/** Removes invalid points. Keeps a code that means “no score” only if it is the newest point. */
export function omitInvalidHistoricalScorePoints(points: readonly ScorePoint[]): ScorePoint[] {
  const usable = newestFirst(points).filter(
    (point) => hasValidScore(point) || isUnscorableCode(readScore(point)),
  );
  // Index 0 is the newest point that passed the first filter, not necessarily the newest one
  // given.
  return usable.filter((point, index) => index === 0 || hasValidScore(point));
}

export function isRedundantScorePoint(
  kept: ScorePoint,
  candidate: ScorePoint | undefined,
): boolean {
  if (kept.score !== candidate?.score || !kept.score_date || !candidate.score_date) return false;
  const { days } = DateTime.fromISO(kept.score_date).diff(
    DateTime.fromISO(candidate.score_date),
    'days',
  );
  // `kept` must be the newer point. Otherwise, the difference is negative and always below the
  // limit.
  return days < MIN_DAYS_BETWEEN_EQUIVALENT_SCORE_EVENTS;
}

export function omitRedundantScorePoints(points: readonly ScorePoint[]): ScorePoint[] {
  const kept: ScorePoint[] = [];
  for (const point of newestFirst(points)) {
    const last = kept.at(-1);
    // Compares with the last point kept, so gaps add up.
    if (!last || !isRedundantScorePoint(last, point)) kept.push(point);
  }
  return kept;
}
