import { useTimePeriod } from '~/state/slices/reports/useTimePeriod';
import { getTimeLabel } from '~/utilities/timePeriods/getTimeLabel';
import { getPeriodVariables } from '../../getPeriodVariables';

export function useSummaryPeriod() {
  const { timePeriod } = useTimePeriod();
  return {
    variables: getPeriodVariables(timePeriod),
    // A relative period keeps its own label. For example, "Past 3 Months" has the type of a
    // quarter, but is not a calendar quarter.
    label: timePeriod.relativeName
      ? timePeriod.label
      : getTimeLabel({ type: timePeriod.name, dateParts: timePeriod.interval.start }),
  };
}
