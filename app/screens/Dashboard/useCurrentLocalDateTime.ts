import { DateTime } from 'luxon';
import { useEffect, useState } from 'react';

const MINUTE_MS = 60_000;

/** The local time, read anew at the given interval. */
export function useCurrentLocalDateTime(intervalMs = MINUTE_MS): DateTime {
  const [now, setNow] = useState(() => DateTime.local());
  useEffect(() => {
    const timer = setInterval(() => setNow(DateTime.local()), intervalMs);
    return () => clearInterval(timer);
  }, [intervalMs]);
  return now;
}
