import { useRef } from 'react';

/**
 * Returns a function that runs only the first action it receives, even if the next press follows
 * immediately. For screens that accept only one answer.
 */
export function useOnce(): (action: () => void) => void {
  const hasRun = useRef(false);
  return (action) => {
    if (hasRun.current) return;
    hasRun.current = true;
    action();
  };
}
