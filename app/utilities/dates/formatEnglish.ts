import type { DateTime } from 'luxon';

/**
 * Formats the date in English on every device, like the rest of the app. The device may not fully
 * support other languages.
 */
export const formatEnglish = (date: DateTime, pattern: string): string =>
  date.toFormat(pattern, { locale: 'en-US' });
