import { useCallback, useEffect, useRef, useState } from 'react';

const SETTLE_MS = 100;

/** Returns whether the page is scrolling, and the `onScroll` handler that detects it. */
export function useScrollLock() {
  const [isScrolling, setIsScrolling] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const onScroll = useCallback(() => {
    clearTimeout(timer.current);
    setIsScrolling(true);
    timer.current = setTimeout(() => setIsScrolling(false), SETTLE_MS);
  }, []);
  return { isScrolling, onScroll };
}
