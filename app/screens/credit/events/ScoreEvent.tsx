/*
 * Shows one score change as a row, with an arrow and verb chosen by its direction.
 */
import { ContentRow } from '~/component-library';
import type { RecentScoreEvent } from '~/models/credit/RecentEvent';

const DIRECTIONS = {
  up: { verb: 'increased', icon: { name: 'arrowUpward', color: 'qz-color-icon-semantic-success' } },
  down: {
    verb: 'decreased',
    icon: { name: 'arrowDownward', color: 'qz-color-icon-semantic-metricWarning' },
  },
} as const;

export function ScoreEvent({
  score,
  scoreChange,
  border = false,
}: RecentScoreEvent['data'] & { border?: boolean }) {
  // Without an earlier score to compare with there is no change to describe, so no row appears. A
  // 701 with a change of 14 down reads "decreased by 14 points".
  if (!score || !scoreChange?.direction) return null;
  const { verb, icon } = DIRECTIONS[scoreChange.direction];
  return (
    <ContentRow
      icon={icon}
      label="Score Change"
      value={`${score}`}
      description={`Your score ${verb} by ${scoreChange.change} points`}
      border={border}
    />
  );
}
