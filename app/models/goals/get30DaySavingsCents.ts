import { DateTime } from 'luxon';
import { byDate } from '~/utilities/dates/byDate';

/**
 * Returns how much the balance has grown in the last 30 days. For a younger account, returns its
 * whole balance.
 */
export function get30DaySavingsCents(
  currentCentsSaved: number,
  history: readonly { date: string; balanceCents: number }[],
): number {
  const cutOff = DateTime.now().minus({ days: 30 }).toISODate();
  const before = history.filter(({ date }) => date <= cutOff).sort(byDate);
  return currentCentsSaved - (before.at(-1)?.balanceCents ?? 0);
}
