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
 * Returns the period that the screens for spending, categories, tags and budgets share. The store
 * changes when the user returns to the app, so `useRedux` then computes the period again. This
 * keeps "This Month" correct when a new month begins.
 */
export function useTimePeriod(): SharedTimePeriod {
  const timePeriod = useRedux((state) => bringToToday(state.reports.timePeriod));
  return useMemo(() => ({ timePeriod, setTimePeriod }), [timePeriod]);
}
