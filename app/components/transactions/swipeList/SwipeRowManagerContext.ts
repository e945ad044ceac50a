import { createContext, type RefObject } from 'react';
import type { SwipeListHandle } from './SwipeListHandle';
import type { SwipeRowMap } from './SwipeRowHandle';

export interface SwipeRowManager {
  getOpenRowId: () => string | null;
  /** For a row that the app has opened by itself. */
  setOpenRowId: (id: string, rowMap: SwipeRowMap) => void;
  /** Whether there was a row to close. */
  closeOpenRow: () => boolean;
  onRowOpen: (rowKey: string, rowMap: SwipeRowMap) => void;
  onRowClose: (rowKey: string) => void;
  /** Asked before a press on a row is acted on: a press beside a row that the user has opened only closes it. */
  checkIfPressable: (list: RefObject<SwipeListHandle | null>) => boolean;
}

export const SwipeRowManagerContext = createContext<SwipeRowManager | null>(null);
