import { DateTime } from 'luxon';

declare global {
  /** Missing on some phones. */
  var Temporal: { Now: { timeZoneId: () => string } } | undefined;
}

let known = { offset: NaN, zone: '' };

// Prefers `Temporal`, because the first use of Luxon is slow. The app's first request contains the
// time zone and would have to wait.
const findZone = () => globalThis.Temporal?.Now.timeZoneId() ?? DateTime.local().zoneName ?? '';

/**
 * Returns the phone's time zone, so that the service can determine the user's current day. The zone
 * may change while the app runs, because users travel.
 */
export function getTimeZone(): string {
  const offset = new Date().getTimezoneOffset();
  if (offset !== known.offset) known = { offset, zone: findZone() };
  return known.zone;
}
