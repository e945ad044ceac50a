/**
 * Calendar days as numbers (days since 1970) and as ISO texts. No time zone takes part, so a day
 * is never moved by one, nor lost when clocks change.
 */
const MILLISECONDS = 86_400_000;

export function toNumber(day: string): number {
  return Date.parse(`${day}T00:00:00Z`) / MILLISECONDS;
}

export function toDay(number: number): string {
  return new Date(number * MILLISECONDS).toISOString().slice(0, 10);
}

export function addDays(day: string, count: number): string {
  return toDay(toNumber(day) + count);
}

/** 0 is Sunday. */
export function weekdayOf(number: number): number {
  return (((number + 4) % 7) + 7) % 7;
}

export function isWeekend(number: number): boolean {
  return weekdayOf(number) % 6 === 0;
}

function daysInMonth(year: number, month: number): number {
  return new Date(Date.UTC(year, month, 0)).getUTCDate();
}

/** The same day of another month, or that month's last day where it has no such day. */
export function addMonths(day: string, count: number): string {
  const [year = 0, month = 1, date = 1] = day.split('-').map(Number);
  const months = year * 12 + month - 1 + count;
  const newYear = Math.floor(months / 12);
  const newMonth = (months % 12) + 1;
  const newDate = Math.min(date, daysInMonth(newYear, newMonth));
  return `${newYear}-${String(newMonth).padStart(2, '0')}-${String(newDate).padStart(2, '0')}`;
}

export function startOfMonth(day: string): string {
  return `${day.slice(0, 7)}-01`;
}

/** Weekends move to the next weekday, or to the one before. */
export function toBusinessDay(number: number, direction: 1 | -1): number {
  let result = number;
  while (isWeekend(result)) result += direction;
  return result;
}
