import { useCallback, useEffect, useRef } from 'react';

/**
 * Returns a function that checks whether the component still exists. After a request, for example,
 * the user may have left the screen.
 */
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
