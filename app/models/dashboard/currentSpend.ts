/*
 * Builds short texts about spending and payday from values that the caller passes in.
 */
import type { DateTime } from 'luxon';
import { daysUntil } from '~/utilities/dates/daysUntil';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

/** Compares this month’s spending with last month’s spending up to the same day. */
export function getSpendState(currentSpend: number, previousSpend: number) {
  // The sign is dropped here, because the words `above` and `below` carry it: 50,000 and 8,800
  // cents give `$412 above`.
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

export function getPaydayLabel(payday: string, now?: DateTime): string | null {
  const days = daysUntil(payday, now);
  // A payday in the past has no label, so the caller must handle null.
  if (days < 0) return null;
  return days === 0 ? 'Payday is today!' : `Payday in ${days} ${days === 1 ? 'day' : 'days'}`;
}
