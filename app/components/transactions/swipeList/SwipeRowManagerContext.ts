import { createContext, type RefObject } from 'react';
import type { SwipeListHandle } from './SwipeListHandle';
import type { SwipeRowMap } from './SwipeRowHandle';

export interface SwipeRowManager {
  getOpenRowId: () => string | null;
  /** Marks a row as opened by the app itself, not by the user. */
  setOpenRowId: (id: string, rowMap: SwipeRowMap) => void;
  /** Closes the open row. Returns false if there was none. */
  closeOpenRow: () => boolean;
  onRowOpen: (rowKey: string, rowMap: SwipeRowMap) => void;
  onRowClose: (rowKey: string) => void;
  /**
   * Called before a press on a row takes effect. Returns false if the user has opened a row,
   * because the press only closes that row.
   */
  checkIfPressable: (list: RefObject<SwipeListHandle | null>) => boolean;
}

export const SwipeRowManagerContext = createContext<SwipeRowManager | null>(null);
