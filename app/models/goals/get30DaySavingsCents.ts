import { DateTime } from 'luxon';

/** What the balance has gained since 30 days ago. An account younger than that began at 0. */
export function get30DaySavingsCents(
  currentCentsSaved: number,
  history: readonly { date: string; balanceCents: number }[],
): number {
  const cutOff = DateTime.now().minus({ days: 30 }).toISODate();
  const before = history
    .filter(({ date }) => date <= cutOff)
    .sort((a, b) => a.date.localeCompare(b.date));
  return currentCentsSaved - (before.at(-1)?.balanceCents ?? 0);
}
