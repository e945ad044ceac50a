import { useEffect, useState, type ReactNode } from 'react';

/** A user who is quick must not wait for the app to come to rest. */
const LATEST_MS = 500;

/** Holds back what is out of sight at first, so that the first screen stands sooner. */
export function WhenIdle({ children }: { children: ReactNode }) {
  const [isIdle, setIsIdle] = useState(false);
  useEffect(() => {
    const request = requestIdleCallback(() => setIsIdle(true), { timeout: LATEST_MS });
    return () => cancelIdleCallback(request);
  }, []);
  return isIdle ? children : null;
}
