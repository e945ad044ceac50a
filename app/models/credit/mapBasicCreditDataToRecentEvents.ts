import { hasValidScore, readScore } from './cleanScoreHistory';
import type { ScorePoint } from './CreditReport';
import { getScoreChange, onePointPerDate } from './getScoreChange';
import type { RecentScoreEvent } from './RecentEvent';

/**
 * `history` must start with the newest point. The oldest point is no event, because there is no
 * earlier score to compare.
 */
export function mapBasicCreditDataToRecentEvents(
  history: readonly ScorePoint[] | null | undefined,
): RecentScoreEvent[] {
  const points = onePointPerDate(history ?? []).filter(hasValidScore);
  return points.slice(0, -1).flatMap((point, index) => {
    const date = point.score_date;
    const scoreChange = getScoreChange(points.slice(index, index + 2));
    if (!date || scoreChange?.change === 0) return [];
    return [{ id: date, type: 'ScoreEvent', date, data: { score: readScore(point), scoreChange } }];
  });
}
