import { byDate } from '~/utilities/dates/byDate';
import type { DescribedRecord, HistoryRecord } from './HistoryRecord';

function describeChange(balance: number, before: number): string {
  if (before === 0) return '';
  const change = balance - before;
  if (change === 0) return 'No change';
  // Uses the previous balance without its sign. Otherwise, a rise from a negative balance would
  // show a negative percentage.
  const percent = Math.round((Math.abs(change) / Math.abs(before)) * 100);
  return `${percent}% ${change > 0 ? 'Increase' : 'Decrease'}`;
}

/** Returns the records, oldest first, each with its change since the previous record. */
export function generateSortedHistoryRecord<Item extends HistoryRecord>(
  records: readonly Item[],
  /** The name of the recorded amount, such as `balance`. */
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
