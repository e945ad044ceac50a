/*
 * Remembers one open row for all lists that use the same manager, so that opening a row or
 * pressing one can close it across lists.
 */
import { trackEvent } from '~/analytics/trackEvent';
import type { SwipeRowMap } from './SwipeRowHandle';
import type { SwipeRowManager } from './SwipeRowManagerContext';

export function createSwipeRowManager(): SwipeRowManager {
  let openRowId: string | null = null;
  let isOpenedByUser = false;
  let rows: SwipeRowMap = new Map();

  const closeOpenRow = (): boolean => {
    const row = openRowId === null ? undefined : rows.get(openRowId);
    row?.closeRow();
    return row !== undefined;
  };

  return {
    getOpenRowId: () => openRowId,
    setOpenRowId: (id, rowMap) => {
      openRowId = id;
      rows = rowMap;
      isOpenedByUser = false;
    },
    closeOpenRow,
    onRowOpen: (rowKey, rowMap) => {
      // Must run before the next lines, because `closeOpenRow` still needs the old id and the old
      // row map.
      if (openRowId !== rowKey) closeOpenRow();
      openRowId = rowKey;
      isOpenedByUser = true;
      rows = rowMap;
      trackEvent('Transaction Swipe Quick Edit Row Opened');
    },
    onRowClose: (rowKey) => {
      // A late close of `cafe` must not clear the id once `market` is open.
      if (openRowId === rowKey) openRowId = null;
    },
    checkIfPressable: (list) => {
      if (openRowId === null) return true;
      list.current?.closeAllOpenRows();
      // Closes the open row even if it is in a list on another screen.
      closeOpenRow();
      // A row opened through `setOpenRowId` closes too, but the press still counts.
      return !isOpenedByUser;
    },
  };
}
