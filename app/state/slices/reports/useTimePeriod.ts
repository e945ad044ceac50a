import { useMemo } from 'react';
import { bringToToday } from '~/utilities/timePeriods/bringToToday';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';

import { useRedux } from '../../store/useRedux';
import { setTimePeriod } from './setTimePeriod';

interface SharedTimePeriod {
  timePeriod: TimePeriod;
  setTimePeriod: typeof setTimePeriod;
}

/**
 * Returns the period that the screens for spending, categories, tags and budgets share. When the
 * user returns to the app, "This Month" moves on if a new month has begun.
 */
export function useTimePeriod(): SharedTimePeriod {
  const timePeriod = useRedux((state) => bringToToday(state.reports.timePeriod));
  return useMemo(() => ({ timePeriod, setTimePeriod }), [timePeriod]);
}
