import { DateTime } from 'luxon';

let known = { offset: NaN, zone: '' };

/** Where the phone is, so that the service has the same "today". It may travel while the app runs. */
export function getTimeZone(): string {
  const offset = new Date().getTimezoneOffset();
  // Every request asks, and the system takes its time to name the zone.
  if (offset !== known.offset) known = { offset, zone: DateTime.local().zoneName ?? '' };
  return known.zone;
}
