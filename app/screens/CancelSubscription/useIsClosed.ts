import { useCallback, useEffect, useRef } from 'react';

/** For work that may end after its screen has. */
export function useIsClosed(): () => boolean {
  const isClosed = useRef(false);
  useEffect(() => {
    isClosed.current = false;
    return () => {
      isClosed.current = true;
    };
  }, []);
  return useCallback(() => isClosed.current, []);
}
