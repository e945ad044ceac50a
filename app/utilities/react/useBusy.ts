import { useCallback, useRef, useState } from 'react';

/** Runs one action at a time. While it runs, further actions are ignored. */
export function useBusy(): [isBusy: boolean, run: (action: () => unknown) => Promise<void>] {
  const [isBusy, setIsBusy] = useState(false);
  // A ref, because two presses can arrive before React renders again.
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
