/*
 * Narrows a text to a known name. `Object.hasOwn` rejects inherited keys such as `toString`, which
 * `in` would accept.
 */
import { RelativeTimePeriodName, type RelativeTimePeriod } from './TimePeriod';

export const isRelativeTimePeriodName = (text: string): text is RelativeTimePeriod =>
  Object.hasOwn(RelativeTimePeriodName, text);
