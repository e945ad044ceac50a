import { createStandardTimePeriod, STANDARD_KEYS } from './createStandardTimePeriod';
import { getTimeLabel } from './getTimeLabel';
import { getTimePeriodByName } from './getTimePeriodByName';
import type { TimePeriod } from './TimePeriod';

const renewed = new WeakMap<TimePeriod, TimePeriod>();

/**
 * A selected period as it is to be read today: "This Month" moves on with the calendar, while a
 * certain month keeps its dates and only its heading changes. Asked again, it answers the same
 * object until the next change.
 */
export function bringToToday(period: TimePeriod): TimePeriod {
  if (period.relativeName) return getTimePeriodByName(period.relativeName) ?? period;
  if (period.key !== STANDARD_KEYS[period.name]) return period;
  const selected = { type: period.name, dateParts: period.interval.start };
  const known = renewed.get(period) ?? period;
  if (getTimeLabel(selected) === known.label) return known;
  const current = createStandardTimePeriod(selected);
  renewed.set(period, current);
  return current;
}
