/*
 * Derives the query variables and the heading from the same selected period, so the label matches
 * the figures. The label is built from the start of the interval.
 */
import { useTimePeriod } from '~/state/slices/reports/useTimePeriod';
import { getTimeLabel } from '~/utilities/timePeriods/getTimeLabel';
import { getPeriodVariables } from '../../getPeriodVariables';

export function useSummaryPeriod() {
  const { timePeriod } = useTimePeriod();
  return {
    variables: getPeriodVariables(timePeriod),
    label: getTimeLabel({ type: timePeriod.name, dateParts: timePeriod.interval.start }),
  };
}
