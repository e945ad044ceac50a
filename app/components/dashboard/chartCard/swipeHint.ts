/** How many times the carousel moves to show that it can be swiped, across all launches. */
export const SWIPEY_CARD_MAX_ANIMATION_COUNT = 2;

// In ms.
export const SWIPEY_CARD_ANIMATION_DELAY = 500;
export const SWIPEY_CARD_ANIMATION_DURATION = 1200;
/**
 * If the carousel moves to show that it can be swiped, cards delay their own animation by this
 * time, in ms.
 */
export const SWIPEY_CARD_TOTAL_ANIMATION_TIME =
  SWIPEY_CARD_ANIMATION_DELAY + SWIPEY_CARD_ANIMATION_DURATION;
