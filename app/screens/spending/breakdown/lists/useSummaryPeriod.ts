import { useTimePeriod } from '~/state/slices/reports/useTimePeriod';
import { getTimeLabel } from '~/utilities/timePeriods/getTimeLabel';
import { getPeriodVariables } from '../../getPeriodVariables';

export function useSummaryPeriod() {
  const { timePeriod } = useTimePeriod();
  return {
    variables: getPeriodVariables(timePeriod),
    // Keeps the label of a period such as "Past 3 Months", which would otherwise be labeled like a
    // calendar quarter.
    label: timePeriod.relativeName
      ? timePeriod.label
      : getTimeLabel({ type: timePeriod.name, dateParts: timePeriod.interval.start }),
  };
}
