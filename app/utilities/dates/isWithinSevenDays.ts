import { DateTime } from 'luxon';

/** Compares the days as text, so that no time zone can shift them. */
export const isWithinSevenDays = (date: string | null | undefined): boolean =>
  Boolean(date) && date! <= DateTime.now().plus({ days: 7 }).toISODate();
