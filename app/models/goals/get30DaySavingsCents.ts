import { DateTime } from 'luxon';
import { byDate } from '~/utilities/dates/byDate';

/** What the balance has gained since 30 days ago. An account younger than that began at 0. */
export function get30DaySavingsCents(
  currentCentsSaved: number,
  history: readonly { date: string; balanceCents: number }[],
): number {
  const cutOff = DateTime.now().minus({ days: 30 }).toISODate();
  const before = history.filter(({ date }) => date <= cutOff).sort(byDate);
  return currentCentsSaved - (before.at(-1)?.balanceCents ?? 0);
}
