import { DateTime } from 'luxon';
import { SwipeyCardsType } from './SwipeyCardsType';

interface Memory {
  hasStreaks: boolean;
  streakCompletedDate: string | null;
  currentSwipeyCardIndex: number;
}

/** The card that the carousel opens on: an open weekly replay, or where the user left it. */
export function getActiveCardIndex(
  cardTypes: readonly SwipeyCardsType[],
  { hasStreaks, streakCompletedDate, currentSwipeyCardIndex }: Memory,
  now: DateTime = DateTime.local(),
): number {
  if (!hasStreaks) return currentSwipeyCardIndex < cardTypes.length ? currentSwipeyCardIndex : 0;
  const isDone = streakCompletedDate && DateTime.fromISO(streakCompletedDate).hasSame(now, 'week');
  return isDone ? 0 : Math.max(0, cardTypes.indexOf(SwipeyCardsType.streaks));
}
