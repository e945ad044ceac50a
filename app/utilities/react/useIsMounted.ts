import { useCallback, useEffect, useRef } from 'react';

/**
 * Returns a function that checks whether the screen is still there, for example after a request.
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
