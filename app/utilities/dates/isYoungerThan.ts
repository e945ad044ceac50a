import { DateTime } from 'luxon';

/**
 * Compares calendar days, because a person is a year older from the first minute of their birthday.
 */
export const isYoungerThan = (years: number, born: DateTime): boolean =>
  born.toISODate()! > DateTime.now().minus({ years }).toISODate();
