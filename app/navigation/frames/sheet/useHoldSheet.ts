import { createContext, use, useEffect } from 'react';
import { useBlockSystemBack } from '~/navigation/helpers/useBlockSystemBack';

/** Sets whether the sheet is kept open. `SheetModalScreen` provides the function. */
export const HoldSheetContext = createContext<(isHeld: boolean) => void>(() => {});

/**
 * Prevents the user from closing a sheet while it saves, because they would not learn whether that
 * worked.
 */
export function useHoldSheet(isHeld: boolean): void {
  const hold = use(HoldSheetContext);
  useEffect(() => hold(isHeld), [hold, isHeld]);
  useBlockSystemBack(isHeld);
}
