import type { DateTime } from 'luxon';
import { byDate } from '~/utilities/dates/byDate';
import type { BalanceEntry } from './BalanceEntry';

interface Options<Entry extends BalanceEntry> {
  /** The balances in the chart’s time range. */
  relevantHistory: readonly Entry[];
  /** All known balances, including those in the time range. */
  allEntries: readonly Entry[];
  /** The first day of the time range. */
  startDate: string;
  today: DateTime;
  /** Extends the line to today, even if the last balance is old. */
  ensureEndingExtentIsNow: boolean;
  /** The lowest value that the chart shows, in cents. */
  yMin: number;
}

/**
 * A balance that is less than this many days old still counts as current, because banks often
 * deliver late.
 */
const USUAL_DELAY_DAYS = 3;

const findLatest = <Entry extends BalanceEntry>(entries: readonly Entry[]): Entry | undefined =>
  entries.reduce<Entry | undefined>(
    (latest, entry) => (latest && entry.date < latest.date ? latest : entry),
    undefined,
  );

/**
 * Returns the points of the chart’s line. If the time range contains fewer than two balances, the
 * line is horizontal.
 */
export function getGraphPoints<Entry extends BalanceEntry>({
  relevantHistory,
  allEntries,
  startDate,
  today,
  ensureEndingExtentIsNow,
  yMin,
}: Options<Entry>): BalanceEntry[] {
  const now = today.toISODate()!;
  const entries = relevantHistory.toSorted(byDate);
  const [first] = entries;
  const last = entries.at(-1);

  if (!first || !last) {
    const latest = findLatest(allEntries) ?? { balanceCents: 0 };
    return [
      { ...latest, date: startDate },
      { ...latest, date: now },
    ];
  }
  if (entries.length === 1) {
    const start = first.date > startDate ? [{ ...first, date: startDate }] : [];
    return [...start, first, { ...first, date: now }];
  }

  const points: BalanceEntry[] = [...entries];
  const before =
    first.date > startDate && findLatest(allEntries.filter(({ date }) => date < first.date));
  if (before) {
    points.unshift(
      before.balanceCents < yMin
        ? { ...before, date: startDate, balanceCents: yMin }
        : // Starts the line before `startDate`, so that it enters the chart from the left.
          before,
    );
  }
  const isRecent =
    last.date < now && last.date > today.minus({ days: USUAL_DELAY_DAYS }).toISODate()!;
  if (ensureEndingExtentIsNow || isRecent) points.push({ ...last, date: now });
  return points;
}
