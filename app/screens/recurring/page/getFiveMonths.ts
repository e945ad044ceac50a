import { DateTime } from 'luxon';

/** Returns the range from the start of the fourth month before this one to the end of today. */
export function getFiveMonths(): { gteDate: string; ltDate: string } {
  const now = DateTime.now();
  return {
    gteDate: now.startOf('month').minus({ months: 4 }).toISODate(),
    ltDate: now.plus({ days: 1 }).toISODate(),
  };
}
