import { DateTime } from 'luxon';

/** When the banks delivered that day's data: in the household's own evening, wherever it lives. */
export const lastFetchOn = (day: string, zone = 'local'): string =>
  DateTime.fromISO(`${day}T21:40`, { zone }).toUTC().toISO()!;
