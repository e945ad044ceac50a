/*
 * Compares the newest score with the one from the previous date and describes the difference for
 * display. Points are first reduced to one per date, so two reports from the same day are not
 * compared with each other.
 */
import { DateTime } from 'luxon';
import { formatRelativeCalendar } from '~/utilities/dates/formatRelativeCalendar';
import { asOfDate } from './asOfDate';
import { hasValidScore, readScore } from './cleanScoreHistory';
import type { ScorePoint } from './CreditReport';

export interface ScoreChange {
  direction: 'up' | 'down' | null;
  change: number | null;
  durationString: string | null;
  relativeDateString: string | null;
}

/**
 * Keeps the first point of each date and the order of the list, so with the newest first, the
 * latest of a day stays.
 */
export const onePointPerDate = (points: readonly ScorePoint[]): ScorePoint[] =>
  points.filter(
    (point, index) => points.findIndex((other) => other.score_date === point.score_date) === index,
  );

/** `points` must start with the newest. */
export function getScoreChange(points: readonly ScorePoint[]): ScoreChange | null {
  const [newest, previous] = onePointPerDate(points);
  if (!newest?.score) return null;
  // The credit bureau can send a code instead of a score, and codes cannot be compared.
  const isComparable = previous && hasValidScore(newest) && hasValidScore(previous);
  const difference = isComparable ? readScore(newest) - readScore(previous) : null;
  // A difference of 0 also lands on 'down' here, but the return below replaces it with null. 701
  // after 695 gives 'up' and 6.
  const direction = (difference ?? 0) > 0 ? 'up' : 'down';
  return {
    direction: difference ? direction : null,
    change: difference === null ? null : Math.abs(difference),
    durationString: asOfDate(newest.score_date || DateTime.now()),
    relativeDateString: previous?.score_date
      ? formatRelativeCalendar(DateTime.fromISO(previous.score_date))
      : 'last time',
  };
}
