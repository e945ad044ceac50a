import type { BalanceEntry } from './BalanceEntry';

/** One line of a balance history. */
export interface HistoryRecord extends BalanceEntry {
  id: string;
  /** "manual" for a balance that the user entered. */
  source?: string | null | undefined;
}

export interface DescribedRecord<Item extends HistoryRecord = HistoryRecord> {
  item: Item;
  /** May be empty. */
  description: string;
}
