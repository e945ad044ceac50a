import type { SwipeRowHandle, SwipeRowMap } from './SwipeRowHandle';

/** What the rows of one list share. */
export interface SwipeListHandle {
  rowMap: SwipeRowMap;
  closeAllOpenRows: () => void;
  /** Makes a row known while it is drawn; the answer removes it. */
  register: (rowKey: string, row: SwipeRowHandle) => () => void;
}
