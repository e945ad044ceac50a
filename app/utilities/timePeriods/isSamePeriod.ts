/*
 * Compares the keys, labels and limits of two periods and of their previous periods, which lets
 * `rememberForToday` keep an old object.
 */
import type { TimePeriod } from './TimePeriod';

const summary = ({ key, label, interval }: TimePeriod): string =>
  [key, label, interval.start.toMillis(), interval.end.toMillis()].join('|');

/**
 * If neither has a previous period, both sides are undefined and therefore equal.
 */
export const isSamePeriod = (one: TimePeriod, other: TimePeriod): boolean =>
  summary(one) === summary(other) &&
  (one.previous && summary(one.previous)) === (other.previous && summary(other.previous));
