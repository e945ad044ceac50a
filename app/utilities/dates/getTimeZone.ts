import { DateTime } from 'luxon';

declare global {
  /** Missing on some phones. */
  var Temporal: { Now: { timeZoneId: () => string } } | undefined;
}

let known = { offset: NaN, zone: '' };

// Asks `Temporal` first, because Luxon would load the tables of all languages. The app's first
// request waits for the time zone.
const findZone = () => globalThis.Temporal?.Now.timeZoneId() ?? DateTime.local().zoneName ?? '';

/**
 * Returns the phone's time zone, so that "today" is the same day for the service. The zone may
 * change while the app runs, because users travel.
 */
export function getTimeZone(): string {
  const offset = new Date().getTimezoneOffset();
  if (offset !== known.offset) known = { offset, zone: findZone() };
  return known.zone;
}
