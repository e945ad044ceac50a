import type { DateTime } from 'luxon';

/** The app speaks English on every device, and the device may know no other language well. */
export const formatEnglish = (date: DateTime, pattern: string): string =>
  date.toFormat(pattern, { locale: 'en-US' });
