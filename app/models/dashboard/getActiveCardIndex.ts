import { DateTime } from 'luxon';
import { SwipeyCardsType } from './SwipeyCardsType';

interface Memory {
  hasStreaks: boolean;
  streakCompletedDate: string | null;
  currentSwipeyCardIndex: number;
  /** Whether last week can still be replayed; absent until the service has told. */
  hasReplay: boolean | undefined;
}

/**
 * The card that the carousel opens on: an open weekly replay, or where the user left it. Undefined
 * while that hangs on whether there is a replay.
 */
export function getActiveCardIndex(
  cardTypes: readonly SwipeyCardsType[],
  { hasStreaks, streakCompletedDate, currentSwipeyCardIndex, hasReplay }: Memory,
  now: DateTime = DateTime.local(),
): number | undefined {
  if (!hasStreaks) return currentSwipeyCardIndex < cardTypes.length ? currentSwipeyCardIndex : 0;
  const isDone = streakCompletedDate && DateTime.fromISO(streakCompletedDate).hasSame(now, 'week');
  const replay = cardTypes.indexOf(SwipeyCardsType.streaks);
  if (isDone || replay <= 0) return 0;
  return hasReplay === undefined ? undefined : hasReplay ? replay : 0;
}
