/*
 * Calls `close` when `isDone` becomes true or is true on mount; a new `close` function alone
 * doesn't trigger it.
 */
import { useEffect, useEffectEvent } from 'react';

export function useCloseWhenDone(isDone: boolean, close: (() => void) | undefined): void {
  const leave = useEffectEvent(() => close?.());
  useEffect(() => {
    if (isDone) leave();
  }, [isDone]);
}
