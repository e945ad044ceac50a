/** How often the carousel shows that it can be swiped, over all launches. */
export const SWIPEY_CARD_MAX_ANIMATION_COUNT = 2;

// In ms.
export const SWIPEY_CARD_ANIMATION_DELAY = 500;
export const SWIPEY_CARD_ANIMATION_DURATION = 1200;
/** A card that moves by itself waits this long while the hint still plays. */
export const SWIPEY_CARD_TOTAL_ANIMATION_TIME =
  SWIPEY_CARD_ANIMATION_DELAY + SWIPEY_CARD_ANIMATION_DURATION;
