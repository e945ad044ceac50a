import { DateTime } from 'luxon';
import { createStandardTimePeriod, STANDARD_KEYS } from './createStandardTimePeriod';
import { getTimeLabel } from './getTimeLabel';
import { getTimePeriodByName } from './getTimePeriodByName';
import type { TimePeriod } from './TimePeriod';

const renewed = new WeakMap<TimePeriod, TimePeriod>();

/**
 * Updates a period that the user selected on an earlier day. A selected "This Month" becomes the
 * new month, but a past month keeps its dates. Returns the same object if nothing has changed.
 */
export function bringToToday(period: TimePeriod): TimePeriod {
  if (period.relativeName) return getTimePeriodByName(period.relativeName) ?? period;
  if (period.key !== STANDARD_KEYS[period.name]) return period;
  const dateParts = period.isRunning ? DateTime.now() : period.interval.start;
  const selected = { type: period.name, dateParts };
  const known = renewed.get(period) ?? period;
  const isSame = !period.isRunning || known.interval.contains(dateParts);
  if (isSame && getTimeLabel(selected) === known.label) return known;
  const current = createStandardTimePeriod(selected);
  renewed.set(period, current);
  return current;
}
