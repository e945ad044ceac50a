import { useState } from 'react';
import { getRecurringListSortOrders, type RecurringSortKey } from '~/models/recurring/sortOrders';

const toSortKey = (text: string | undefined): RecurringSortKey =>
  text && Object.hasOwn(getRecurringListSortOrders(), text) ? (text as RecurringSortKey) : 'type';

/** The user's choice, until a link asks for another order. */
export function useSortKey(initialSort: string | undefined) {
  const [sortKey, setSortKey] = useState(() => toSortKey(initialSort));
  const [followed, setFollowed] = useState(initialSort);
  if (followed !== initialSort) {
    setFollowed(initialSort);
    if (initialSort !== undefined) setSortKey(toSortKey(initialSort));
  }
  return [sortKey, setSortKey] as const;
}
