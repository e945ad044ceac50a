import { DateTime } from 'luxon';

/** This month up to today, and the four before it. */
export function getFiveMonths(): { gteDate: string; ltDate: string } {
  const now = DateTime.now();
  return {
    gteDate: now.startOf('month').minus({ months: 4 }).toISODate(),
    ltDate: now.plus({ days: 1 }).toISODate(),
  };
}
