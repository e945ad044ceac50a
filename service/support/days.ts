/**
 * Calculates with calendar days, as ISO texts or as the number of days since 1970. Uses no time
 * zones, so a day never shifts, and none is lost when clocks change.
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

/** Returns the day of the week, beginning with 0 for Sunday. */
export function weekdayOf(number: number): number {
  return (((number + 4) % 7) + 7) % 7;
}

export function isWeekend(number: number): boolean {
  return weekdayOf(number) % 6 === 0;
}

function daysInMonth(year: number, month: number): number {
  return new Date(Date.UTC(year, month, 0)).getUTCDate();
}

/** Returns the same day in another month, or the last day of that month if it is shorter. */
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

/**
 * Moves a Saturday or Sunday to the following Monday, or to the Friday before if `direction` is -1.
 */
export function toBusinessDay(number: number, direction: 1 | -1): number {
  let result = number;
  while (isWeekend(result)) result += direction;
  return result;
}
