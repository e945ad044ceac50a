/** How many transactions the screen of an account loads at once. */
export const PAGE_SIZE = 20;

/**
 * The usual height of a transaction's row, in px. Lists use it to estimate how far the user has
 * scrolled.
 */
export const ITEM_HEIGHT = 73;

/** The minimum height of a month's header, in px. */
export const HEADER_HEIGHT = 78;

export const BORDER_HEIGHT = 1;
