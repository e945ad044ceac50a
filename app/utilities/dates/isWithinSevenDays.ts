import { DateTime } from 'luxon';

/** Compares texts, so that no time zone moves a calendar day. */
export const isWithinSevenDays = (date: string | null | undefined): boolean =>
  Boolean(date) && date! <= DateTime.now().plus({ days: 7 }).toISODate();
