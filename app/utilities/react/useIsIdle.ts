import { useEffect, useState } from 'react';

/** A user who is quick must not wait for the app to come to rest. */
const LATEST_MS = 500;

/** False until the app has drawn what is in sight and has time for the rest. */
export function useIsIdle(): boolean {
  const [isIdle, setIsIdle] = useState(false);
  useEffect(() => {
    const request = requestIdleCallback(() => setIsIdle(true), { timeout: LATEST_MS });
    return () => cancelIdleCallback(request);
  }, []);
  return isIdle;
}
