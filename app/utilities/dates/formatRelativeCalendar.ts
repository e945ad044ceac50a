import { DateTime } from 'luxon';

const WORDS = {
  year: ['last year', 'next year'],
  month: ['last month', 'next month'],
  day: ['yesterday', 'tomorrow'],
} as const;

/**
 * Describes a date relative to today, such as "yesterday", "last month" or "3 months ago". Does not
 * use `Intl.RelativeTimeFormat`, because some phones lack it.
 */
export function formatRelativeCalendar(date: DateTime, now: DateTime = DateTime.now()): string {
  const unit = (['year', 'month', 'day'] as const).find((each) => !date.hasSame(now, each));
  if (!unit) return 'today';
  const count = Math.round(now.startOf(unit).diff(date.startOf(unit), unit).as(unit));
  if (Math.abs(count) === 1) return WORDS[unit][count > 0 ? 0 : 1];
  return count > 0 ? `${count} ${unit}s ago` : `in ${-count} ${unit}s`;
}
