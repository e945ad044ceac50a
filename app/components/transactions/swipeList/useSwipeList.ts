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

/** Returns a ref for a list with swipeable rows. Pass it to each row. */
export function useSwipeList(): RefObject<SwipeListHandle> {
  const [list] = useState(() => ({ current: createSwipeList() }));
  return list;
}
