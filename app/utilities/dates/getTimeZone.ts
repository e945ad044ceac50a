import { DateTime } from 'luxon';

declare global {
  /** Not every phone has it yet. */
  var Temporal: { Now: { timeZoneId: () => string } } | undefined;
}

let known = { offset: NaN, zone: '' };

// A start's first request waits for this. Luxon asks for it the long way, which loads the tables of all
// languages first.
const findZone = () => globalThis.Temporal?.Now.timeZoneId() ?? DateTime.local().zoneName ?? '';

/** Where the phone is, so that the service has the same "today". It may travel while the app runs. */
export function getTimeZone(): string {
  const offset = new Date().getTimezoneOffset();
  if (offset !== known.offset) known = { offset, zone: findZone() };
  return known.zone;
}
