import { type RefObject, useState } from 'react';
import type { SwipeListHandle } from './SwipeListHandle';
import type { SwipeRowHandle } from './SwipeRowHandle';

function createSwipeList(): SwipeListHandle {
  const rows = new Map<string, SwipeRowHandle>();
  return {
    rowMap: rows,
    closeAllOpenRows: () => {
      for (const row of rows.values()) row.closeRow();
    },
    register: (rowKey, row) => {
      rows.set(rowKey, row);
      return () => {
        if (rows.get(rowKey) === row) rows.delete(rowKey);
      };
    },
  };
}

/**
 * Returns a ref that lets a list close its swiped rows. Pass the ref to each row as `swipeListRef`.
 */
export function useSwipeList(): RefObject<SwipeListHandle> {
  const [list] = useState(() => ({ current: createSwipeList() }));
  return list;
}
