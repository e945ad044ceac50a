import { useRef } from 'react';

/** For a screen that takes one answer: only the first action runs, however fast the next press. */
export function useOnce(): (action: () => void) => void {
  const hasRun = useRef(false);
  return (action) => {
    if (hasRun.current) return;
    hasRun.current = true;
    action();
  };
}
