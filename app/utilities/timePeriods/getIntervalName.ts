import { formatEnglish } from '../dates/formatEnglish';
import type { IntervalType, TimePeriod } from './TimePeriod';

type Start = TimePeriod['interval']['start'];

const NAMES: Record<IntervalType, (start: Start, isShort: boolean) => string> = {
  week: (start) => `week of ${formatEnglish(start, 'MMM')}. ${start.day}`,
  month: (start, isShort) => formatEnglish(start, isShort ? 'MMM' : 'MMMM'),
  quarter: (start) => `Q${start.quarter} ${start.year}`,
  year: (start) => String(start.year),
};

/** A period's name inside a sentence. */
export const getIntervalName = (
  { name, interval }: Pick<TimePeriod, 'name' | 'interval'>,
  isShort = false,
): string => (Object.hasOwn(NAMES, name) ? NAMES[name](interval.start, isShort) : '');
