import type { DateTime } from 'luxon';
import { byDate } from '~/utilities/dates/byDate';
import type { BalanceEntry } from './BalanceEntry';

interface Options<Entry extends BalanceEntry> {
  /** The entries of the range. */
  relevantHistory: readonly Entry[];
  /** All entries that are known, those of the range among them. */
  allEntries: readonly Entry[];
  /** The first day of the range. */
  startDate: string;
  today: DateTime;
  /** Draws the line to today, however old the last entry is. */
  ensureEndingExtentIsNow: boolean;
  /** The lowest value that the chart shows, in cents. */
  yMin: number;
}

/** So many days without news of the bank are nothing unusual. */
const USUAL_DELAY_DAYS = 3;

const findLatest = <Entry extends BalanceEntry>(entries: readonly Entry[]): Entry | undefined =>
  entries.reduce<Entry | undefined>(
    (latest, entry) => (latest && entry.date < latest.date ? latest : entry),
    undefined,
  );

/** The points of the line: the entries of the range, carried to its ends where that is no lie. */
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
        : // With its own day the line comes in from the left edge.
          before,
    );
  }
  const isRecent =
    last.date < now && last.date > today.minus({ days: USUAL_DELAY_DAYS }).toISODate()!;
  if (ensureEndingExtentIsNow || isRecent) points.push({ ...last, date: now });
  return points;
}
