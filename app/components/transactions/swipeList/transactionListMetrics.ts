/** How many transactions of an account are loaded at once. */
export const PAGE_SIZE = 20;

/** The height of a row in lists with fixed row heights. All heights are in px. */
export const ITEM_HEIGHT = 73;

/** The height of a month's header in lists with fixed row heights. */
export const HEADER_HEIGHT = 78;

export const BORDER_HEIGHT = 1;
