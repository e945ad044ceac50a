import { DateTime } from 'luxon';

/** Returns the dates of the last five months, including the current month up to today. */
export function getFiveMonths(): { gteDate: string; ltDate: string } {
  const now = DateTime.now();
  return {
    gteDate: now.startOf('month').minus({ months: 4 }).toISODate(),
    ltDate: now.plus({ days: 1 }).toISODate(),
  };
}
