import { createRelativeTimePeriod, type RecipeName } from './createRelativeTimePeriod';
import { rememberForToday } from './rememberForToday';
import type { TimePeriod } from './TimePeriod';

const known = new Map<RecipeName, () => readonly TimePeriod[]>();

/**
 * Creates only the requested period, because calculating with dates is slow and start-up needs only
 * one period.
 */
export function getRelativeTimePeriod(name: RecipeName): TimePeriod {
  const get = known.get(name) ?? rememberForToday(() => [createRelativeTimePeriod(name)]);
  known.set(name, get);
  return get()[0]!;
}
