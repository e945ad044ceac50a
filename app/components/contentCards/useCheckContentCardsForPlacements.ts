/*
 * Tells whether the store holds a card for at least one of the given placements, without comparing
 * priorities.
 */
import { useRedux } from '~/state/store/useRedux';
import type { ContentCardPlacement } from './placements';
import { isPlacedIn } from './selectContentCards';

export const useCheckContentCardsForPlacements = (
  placements: readonly ContentCardPlacement[],
): boolean =>
  useRedux((state) => state.contentCards.contentCards.some((card) => isPlacedIn(card, placements)));
