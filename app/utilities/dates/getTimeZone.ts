import { DateTime } from 'luxon';

/** Where the phone is, so that the service has the same "today". It may change while the app runs. */
export const getTimeZone = (): string => DateTime.local().zoneName ?? '';
