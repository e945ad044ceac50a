import { createContext, use, useEffect } from 'react';
import { useBlockSystemBack } from '~/navigation/helpers/useBlockSystemBack';

/**
 * A function that prevents the user from closing the sheet, or allows it again. `SheetModalScreen`
 * provides it.
 */
export const HoldSheetContext = createContext<(isHeld: boolean) => void>(() => {});

/**
 * Prevents the user from closing a sheet while it saves. Otherwise, the user would not learn
 * whether the data was saved.
 */
export function useHoldSheet(isHeld: boolean): void {
  const hold = use(HoldSheetContext);
  useEffect(() => hold(isHeld), [hold, isHeld]);
  useBlockSystemBack(isHeld);
}
