import type { SwipeRowHandle, SwipeRowMap } from './SwipeRowHandle';

/** Gives access to the swipeable rows of a list. */
export interface SwipeListHandle {
  rowMap: SwipeRowMap;
  closeAllOpenRows: () => void;
  /** Adds a row while it is rendered. Returns a function that removes it. */
  register: (rowKey: string, row: SwipeRowHandle) => () => void;
}
