import { createContext, use, useEffect } from 'react';
import { useBlockSystemBack } from '~/navigation/helpers/useBlockSystemBack';

/** Given by the sheet's frame. */
export const HoldSheetContext = createContext<(isHeld: boolean) => void>(() => {});

/** Keeps a sheet open while it saves, when nothing else would tell the user how that went. */
export function useHoldSheet(isHeld: boolean): void {
  const hold = use(HoldSheetContext);
  useEffect(() => hold(isHeld), [hold, isHeld]);
  useBlockSystemBack(isHeld);
}
