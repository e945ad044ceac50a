import { byDate } from '~/utilities/dates/byDate';
import type { DescribedRecord, HistoryRecord } from './HistoryRecord';

function describeChange(balance: number, before: number): string {
  if (before === 0) return '';
  const change = balance - before;
  if (change === 0) return 'No change';
  // Of a negative balance the size counts, or a rise would read as a negative one.
  const percent = Math.round((Math.abs(change) / Math.abs(before)) * 100);
  return `${percent}% ${change > 0 ? 'Increase' : 'Decrease'}`;
}

/** The records, oldest first, each with what has changed since the one before it. */
export function generateSortedHistoryRecord<Item extends HistoryRecord>(
  records: readonly Item[],
  /** What the records are about, such as "balance". */
  label: string,
  _kind: 'percent',
): DescribedRecord<Item>[] {
  return records.toSorted(byDate).map((item, index, sorted) => {
    const before = sorted[index - 1];
    if (!before) return { item, description: `Initial ${label}` };
    const change = describeChange(item.balanceCents, before.balanceCents);
    const isMarked = change !== '' && item.source === 'manual';
    return { item, description: isMarked ? `${change} | Manual` : change };
  });
}
