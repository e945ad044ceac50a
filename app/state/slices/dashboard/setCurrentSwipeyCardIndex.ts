/*
 * Stores the current swipeable card's index, without checking its range.
 */
import { createBoundAction } from '~/api/createBoundAction';

export const setCurrentSwipeyCardIndex = createBoundAction<number>(
  'dashboard/SET_CURRENT_SWIPEY_CARD_INDEX',
);
