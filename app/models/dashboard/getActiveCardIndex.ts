import { DateTime } from 'luxon';
import { SwipeyCardsType } from './SwipeyCardsType';

interface Memory {
  hasStreaks: boolean;
  streakCompletedDate: string | null;
  currentSwipeyCardIndex: number;
  /**
   * Whether there is a replay (a summary) of the user’s last week. Undefined until the service has
   * responded.
   */
  hasReplay: boolean | undefined;
}

/**
 * Returns the index of the card that the carousel shows at first. With `hasStreaks`, the carousel
 * starts with the replay of the last week until the user has viewed it.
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
