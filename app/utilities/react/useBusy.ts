import { useCallback, useRef, useState } from 'react';

/** Runs one action at a time: what is asked for while another is under way is dropped. */
export function useBusy(): [isBusy: boolean, run: (action: () => unknown) => Promise<void>] {
  const [isBusy, setIsBusy] = useState(false);
  // Two presses can arrive before the screen is drawn again.
  const isRunning = useRef(false);

  const run = useCallback(async (action: () => unknown) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsBusy(true);
    try {
      await action();
    } finally {
      isRunning.current = false;
      setIsBusy(false);
    }
  }, []);
  return [isBusy, run];
}
