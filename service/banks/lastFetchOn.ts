import { DateTime } from 'luxon';

/**
 * Returns the time at which banks deliver a day's data: 9:40 PM in `zone`, which defaults to the
 * service's own time zone.
 */
export const lastFetchOn = (day: string, zone = 'local'): string =>
  DateTime.fromISO(`${day}T21:40`, { zone }).toUTC().toISO()!;
