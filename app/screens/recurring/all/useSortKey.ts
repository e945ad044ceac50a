import { useState } from 'react';
import { getRecurringListSortOrders, type RecurringSortKey } from '~/models/recurring/sortOrders';

const toSortKey = (text: string | undefined): RecurringSortKey =>
  text && Object.hasOwn(getRecurringListSortOrders(), text) ? (text as RecurringSortKey) : 'type';

/**
 * Returns the list's sort order. The user's choice applies until a link passes a new `initialSort`.
 */
export function useSortKey(initialSort: string | undefined) {
  const [sortKey, setSortKey] = useState(() => toSortKey(initialSort));
  const [followed, setFollowed] = useState(initialSort);
  if (followed !== initialSort) {
    setFollowed(initialSort);
    if (initialSort !== undefined) setSortKey(toSortKey(initialSort));
  }
  return [sortKey, setSortKey] as const;
}
