import { DateTime } from 'luxon';

export const inDays = (days: number) => DateTime.local().plus({ days }).setLocale('en-US');

/** Returns the first day of a month. The number `away` counts from this month: -1 is last month. */
export function monthStart(away: number): Date {
  const today = new Date();
  return new Date(today.getFullYear(), today.getMonth() + away, 1);
}

export const between = (from: Date, until: Date): string =>
  `gteDate: "${from.toLocaleDateString('en-CA')}", ltDate: "${until.toLocaleDateString('en-CA')}"`;

export const LAST_MONTH = between(monthStart(-1), monthStart(0));
