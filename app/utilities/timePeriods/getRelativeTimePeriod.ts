import { createRelativeTimePeriod, type RecipeName } from './createRelativeTimePeriod';
import { rememberForToday } from './rememberForToday';
import type { TimePeriod } from './TimePeriod';

const known = new Map<RecipeName, () => readonly TimePeriod[]>();

/** Built by itself, since a start of the app needs only one, and dates are slow. */
export function getRelativeTimePeriod(name: RecipeName): TimePeriod {
  const get = known.get(name) ?? rememberForToday(() => [createRelativeTimePeriod(name)]);
  known.set(name, get);
  return get()[0]!;
}
