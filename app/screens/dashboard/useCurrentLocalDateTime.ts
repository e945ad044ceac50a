import { DateTime } from 'luxon';
import { useEffect, useState } from 'react';
import { useAppStateListener } from '~/utilities/react/useAppStateListener';

const MINUTE_MS = 60_000;

/**
 * Returns the local time. Updates it at the given interval, and when the user returns to the app.
 */
export function useCurrentLocalDateTime(intervalMs = MINUTE_MS): DateTime {
  const [now, setNow] = useState(() => DateTime.local());
  useEffect(() => {
    const timer = setInterval(() => setNow(DateTime.local()), intervalMs);
    return () => clearInterval(timer);
  }, [intervalMs]);
  // Updates the time as soon as the user returns, because the timer stops while the phone is in
  // standby.
  useAppStateListener((state) => {
    if (state === 'active') setNow(DateTime.local());
  });
  return now;
}
