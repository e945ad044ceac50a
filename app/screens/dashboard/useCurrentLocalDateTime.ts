import { DateTime } from 'luxon';
import { useEffect, useState } from 'react';
import { useAppStateListener } from '~/utilities/react/useAppStateListener';

const MINUTE_MS = 60_000;

/** The local time, read anew at the given interval and when the app is taken up again. */
export function useCurrentLocalDateTime(intervalMs = MINUTE_MS): DateTime {
  const [now, setNow] = useState(() => DateTime.local());
  useEffect(() => {
    const timer = setInterval(() => setNow(DateTime.local()), intervalMs);
    return () => clearInterval(timer);
  }, [intervalMs]);
  // A sleeping phone stops the timer: in the morning the rest of its minute is still to run.
  useAppStateListener((state) => {
    if (state === 'active') setNow(DateTime.local());
  });
  return now;
}
