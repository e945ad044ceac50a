import { DateTime } from 'luxon';

/** When the banks delivered that day's data: in the customer's own evening, wherever they live. */
export const lastFetchOn = (day: string, zone = 'local'): string =>
  DateTime.fromISO(`${day}T21:40`, { zone }).toUTC().toISO()!;
