import { DateTime } from 'luxon';
import { useMemo } from 'react';
import { getDisplayedTimePeriod } from '~/models/budget/budgetPeriods';
import { useTimePeriod } from '~/state/slices/reports/useTimePeriod';
import { createStandardTimePeriod } from '~/utilities/timePeriods/createStandardTimePeriod';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';

/**
 * Returns the current month if the selected period includes today, otherwise the first month of
 * that period.
 */
export function useBudgetMonth(): TimePeriod {
  const { timePeriod } = useTimePeriod();
  return useMemo(() => {
    const { interval } = timePeriod;
    const { month, year } = interval.contains(DateTime.now()) ? DateTime.now() : interval.start;
    return getDisplayedTimePeriod(
      createStandardTimePeriod({ type: 'month', dateParts: { month, year } }),
    );
  }, [timePeriod]);
}
