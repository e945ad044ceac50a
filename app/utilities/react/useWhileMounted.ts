import { useEffect, useRef } from 'react';

/**
 * For closing a screen after a request. The user may have gone back meanwhile and opened the same
 * route for something else, and that screen must stay.
 */
export function useWhileMounted(action: () => void): () => void {
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  return () => {
    if (isMounted.current) action();
  };
}
