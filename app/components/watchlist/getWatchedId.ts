interface Item {
  id: string;
  transactionCategory?: { id: string };
  transactionTag?: { id: string };
  service?: { id: string };
}

/** Returns the id of the category, tag or merchant to which a watchlist item belongs. */
export const getWatchedId = (item: Item) =>
  (item.transactionCategory ?? item.transactionTag ?? item.service)?.id;
