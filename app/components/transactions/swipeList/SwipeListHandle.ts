import type { SwipeRowHandle, SwipeRowMap } from './SwipeRowHandle';

export interface SwipeListHandle {
  rowMap: SwipeRowMap;
  closeAllOpenRows: () => void;
  /** Adds a row to `rowMap` when the row appears. Returns a function that removes it. */
  register: (rowKey: string, row: SwipeRowHandle) => () => void;
}
