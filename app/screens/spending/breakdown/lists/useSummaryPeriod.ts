import { useTimePeriod } from '~/state/slices/reports/useTimePeriod';
import { getTimeLabel } from '~/utilities/timePeriods/getTimeLabel';
import { getPeriodVariables } from '../../getPeriodVariables';

export function useSummaryPeriod() {
  const { timePeriod } = useTimePeriod();
  return {
    variables: getPeriodVariables(timePeriod),
    // "Past 3 Months" is no calendar quarter, though it is of that kind.
    label: timePeriod.relativeName
      ? timePeriod.label
      : getTimeLabel({ type: timePeriod.name, dateParts: timePeriod.interval.start }),
  };
}
