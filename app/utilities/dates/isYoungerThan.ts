import { DateTime } from 'luxon';

/** Compares calendar days, because a birthday counts from its first minute. */
export const isYoungerThan = (years: number, born: DateTime): boolean =>
  born.toISODate()! > DateTime.now().minus({ years }).toISODate();
