/*
 * Adds one calendar day to an ISO date; null, empty or unreadable text gives undefined.
 */
import { DateTime } from 'luxon';

export const dayAfter = (day: string | null): string | undefined =>
  (day && DateTime.fromISO(day).plus({ days: 1 }).toISODate()) || undefined;
