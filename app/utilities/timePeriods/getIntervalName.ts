import { formatEnglish } from '../dates/formatEnglish';
import type { IntervalType, TimePeriod } from './TimePeriod';

type Span = TimePeriod['interval'];

/**
 * Names a quarter, such as "Q1 2026". "Past 3 Months" has the same type, but may cover parts of two
 * quarters. It is then named after its months: "Feb - Apr".
 */
const nameQuarter = ({ start, end }: Span): string =>
  start.month % 3 === 1
    ? `Q${start.quarter} ${start.year}`
    : [start, end.minus({ days: 1 })].map((day) => formatEnglish(day, 'MMM')).join(' - ');

const NAMES: Record<IntervalType, (span: Span, isShort: boolean) => string> = {
  week: ({ start }) => `week of ${formatEnglish(start, 'MMM')}. ${start.day}`,
  month: ({ start }, isShort) => formatEnglish(start, isShort ? 'MMM' : 'MMMM'),
  quarter: nameQuarter,
  year: ({ start }) => String(start.year),
};

/** Returns the name of a period for use inside a sentence. */
export const getIntervalName = (
  { name, interval }: Pick<TimePeriod, 'name' | 'interval'>,
  isShort = false,
): string => (Object.hasOwn(NAMES, name) ? NAMES[name](interval, isShort) : '');
