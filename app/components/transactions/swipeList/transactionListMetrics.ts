/** How many transactions a list of an account's transactions fetches at once. */
export const PAGE_SIZE = 20;

/** Of one row, where a list lays its rows out at fixed heights; in px, like the next two. */
export const ITEM_HEIGHT = 73;

/** Of a month's header in those lists. */
export const HEADER_HEIGHT = 78;

export const BORDER_HEIGHT = 1;
