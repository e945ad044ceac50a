import { DateTime } from 'luxon';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

/** This month's spending against last month's up to the same day. */
export function getSpendState(currentSpend: number, previousSpend: number) {
  const difference = formatWholeAmount(Math.abs(currentSpend - previousSpend));
  if (currentSpend > previousSpend) {
    return {
      icon: { name: 'arrowCircleUp', color: 'qz-color-icon-semantic-metricWarning' } as const,
      message: `${difference} above\nlast month`,
    };
  }
  if (currentSpend < previousSpend) {
    return {
      icon: { name: 'checkCircle', color: 'qz-color-icon-semantic-success' } as const,
      message: `${difference} below\nlast month`,
    };
  }
  return { icon: { name: 'checkCircle' } as const, message: 'Same as\nlast month' };
}

/** Null for a day that has passed. Days are counted, not hours: one of them may have 23 or 25. */
export function getPaydayLabel(payday: string, now: DateTime = DateTime.local()): string | null {
  const asDay = (day: string) => DateTime.fromISO(day, { zone: 'utc' });
  const { days } = asDay(payday).diff(asDay(now.toISODate()!), 'days');
  if (days < 0) return null;
  return days === 0 ? 'Payday is today!' : `Payday in ${days} ${days === 1 ? 'day' : 'days'}`;
}
