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
 * The period that spending, categories, tags and budgets share. The store changes whenever the app
 * comes back to the foreground, so a new day is noticed then.
 */
export function useTimePeriod(): SharedTimePeriod {
  const timePeriod = useRedux((state) => bringToToday(state.reports.timePeriod));
  return useMemo(() => ({ timePeriod, setTimePeriod }), [timePeriod]);
}
