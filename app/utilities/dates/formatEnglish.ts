import type { DateTime } from 'luxon';

/** Formats the date in English, like the rest of the app, whatever the device's language is. */
export const formatEnglish = (date: DateTime, pattern: string): string =>
  date.toFormat(pattern, { locale: 'en-US' });
