import { formatEnglish } from '../dates/formatEnglish';
import type { IntervalType, TimePeriod } from './TimePeriod';

type Span = TimePeriod['interval'];

/**
 * Returns the name of a quarter, such as "Q1 2026". If the period "Past 3 Months" spans two
 * quarters, returns its months instead, such as "Feb - Apr".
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

/**
 * Returns the name of a period for use inside a sentence, such as "March" in "Total spend in
 * March".
 */
export const getIntervalName = (
  { name, interval }: Pick<TimePeriod, 'name' | 'interval'>,
  isShort = false,
): string => (Object.hasOwn(NAMES, name) ? NAMES[name](interval, isShort) : '');
