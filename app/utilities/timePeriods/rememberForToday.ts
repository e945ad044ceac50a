import { DateTime } from 'luxon';

import { isSamePeriod } from './isSamePeriod';
import type { TimePeriod } from './TimePeriod';

/**
 * Builds a list of periods once for each local day. Callers compare periods by identity, so a
 * period that is still the same on the next day stays the same object.
 */
export function rememberForToday(build: () => TimePeriod[]): () => readonly TimePeriod[] {
  let builtFor: number | undefined;
  let periods: readonly TimePeriod[] = [];
  return () => {
    // Uses a timestamp instead of the date, so that a new time zone also rebuilds the periods.
    const today = DateTime.now().startOf('day').toMillis();
    if (today === builtFor) return periods;
    const before = periods;
    const next = build().map((made) => before.find((old) => isSamePeriod(old, made)) ?? made);
    const isUnchanged =
      next.length === before.length && next.every((period, index) => period === before[index]);
    periods = isUnchanged ? before : next;
    builtFor = today;
    return periods;
  };
}
