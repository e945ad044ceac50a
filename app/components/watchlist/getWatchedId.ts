interface Item {
  id: string;
  transactionCategory?: { id: string };
  transactionTag?: { id: string };
  service?: { id: string };
}

/** The id of the category, tag or merchant that an item watches. */
export const getWatchedId = (item: Item) =>
  (item.transactionCategory ?? item.transactionTag ?? item.service)?.id;
