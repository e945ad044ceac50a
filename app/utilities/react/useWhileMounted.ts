import { useEffect, useRef } from 'react';

/**
 * For closing a screen after a request. The user may have gone back meanwhile and opened the same
 * route for something else, and that screen must stay.
 */
export function useWhileMounted<Values extends unknown[] = []>(
  action: (...values: Values) => void,
): (...values: Values) => void {
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  return (...values) => {
    if (isMounted.current) action(...values);
  };
}
