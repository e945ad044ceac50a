/** The rows that a list of transactions draws before it is scrolled. */
export const TRANSACTION_LIST_RENDER_SIZE = 20;
