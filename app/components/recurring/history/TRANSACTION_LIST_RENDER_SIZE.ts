/** The number of rows that a list of transactions renders before the user scrolls. */
export const TRANSACTION_LIST_RENDER_SIZE = 20;
