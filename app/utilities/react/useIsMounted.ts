import { useCallback, useEffect, useRef } from 'react';

/** Answers, after a wait, whether the screen that waited is still there. */
export function useIsMounted(): () => boolean {
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return useCallback(() => isMounted.current, []);
}
