/*
 * Describes what the weekly review screen passes to each step: the loaded viewer, the reviewed
 * week, and the callbacks and direction for moving between steps.
 */
import type { DateTime } from 'luxon';
import type { WeeklyReviewScreenQuery } from './WeeklyReviewScreen.generated';

export type Direction = 'forward' | 'backward';

export interface Moves {
  onPrevious: () => void;
  onNext: () => void;
}

export interface StepFrame extends Moves {
  direction: Direction;
  /** The Monday of the reviewed week. */
  startDate: DateTime;
}

export interface StepProps extends StepFrame {
  viewer: NonNullable<WeeklyReviewScreenQuery['viewer']>;
}
