import {
  addDays,
  addMonths,
  startOfMonth,
  toBusinessDay,
  toDay,
  toNumber,
} from '../../support/days.ts';

export interface Schedule {
  /** Charges per year. */
  frequency: number;
  /** Any one of the due days. The others are calculated from it. */
  anchor: string;
  /**
   * No charge is due before this day. A paycheck that is due on this day stays on it, even on a
   * weekend, because the user chose the day.
   */
  first?: string | null;
  /** Paychecks that fall on a weekend arrive on the Friday before. */
  isIncome?: boolean;
}

const MONTHS_BETWEEN: Record<number, number> = { 1: 12, 2: 6, 3: 4, 4: 3, 6: 2, 12: 1 };
const TWICE_A_MONTH = 24;

/** Returns all due days from `from` to `to`, both included. */
export function dueDays(schedule: Schedule, from: string, to: string): string[] {
  if (!schedule.frequency || from > to) return [];
  // Moving a paycheck to a business day can carry it past `from` or `to`. So this searches three
  // more days on each side, and removes the extra days at the end.
  const { first } = schedule;
  const days = unmovedDays(schedule, addDays(from, -3), addDays(to, 3)).filter(
    (day) => !first || day >= first,
  );
  const moved = schedule.isIncome
    ? days.map((day) => (day === first ? day : toDay(toBusinessDay(toNumber(day), -1))))
    : days;
  return moved.filter((day) => day >= from && day <= to);
}

/**
 * Returns the given day of the month and the day half a month away. The 1st and the last day are
 * paired with the 15th.
 */
function twiceAMonth(date: number): [number, number] {
  if (date === 1) return [1, 15];
  if (date === 15 || date === 31) return [15, 31];
  return date < 15 ? [date, date + 15] : [date - 15, date];
}

function unmovedDays({ frequency, anchor }: Schedule, from: string, to: string): string[] {
  const days: string[] = [];
  if (frequency === TWICE_A_MONTH) {
    for (let month = startOfMonth(from); month <= to; month = addMonths(month, 1)) {
      const last = addDays(addMonths(month, 1), -1);
      const inMonth = twiceAMonth(Number(anchor.slice(8))).map((date) => addDays(month, date - 1));
      days.push(...inMonth.map((day) => (day > last ? last : day)));
    }
  } else if (MONTHS_BETWEEN[frequency]) {
    const step = MONTHS_BETWEEN[frequency];
    const monthsApart =
      (Number(from.slice(0, 4)) - Number(anchor.slice(0, 4))) * 12 +
      Number(from.slice(5, 7)) -
      Number(anchor.slice(5, 7));
    // Adds the months to the anchor, not to the previous due day. After February, a bill due on the
    // 31st would otherwise stay on the 28th.
    for (let count = Math.floor(monthsApart / step); ; count += 1) {
      const day = addMonths(anchor, count * step);
      if (day > to) break;
      days.push(day);
    }
  } else {
    const step = Math.max(1, Math.round(364 / frequency));
    const start = toNumber(from);
    const offset = (((toNumber(anchor) - start) % step) + step) % step;
    for (let number = start + offset; number <= toNumber(to); number += step) {
      days.push(toDay(number));
    }
  }
  return days.filter((day) => day >= from && day <= to);
}

/** Returns the approximate number of days between two charges. */
export function periodInDays(frequency: number): number {
  return frequency > 0 ? Math.round(365 / frequency) : 30;
}

export function nextDueDay(schedule: Schedule, from: string): string | null {
  if (!schedule.frequency) return null;
  const reach = periodInDays(schedule.frequency) + 10;
  const start = schedule.first && schedule.first > from ? schedule.first : from;
  return dueDays(schedule, start, addDays(start, reach))[0] ?? null;
}
