import type { BalanceEntry } from './BalanceEntry';

/** A balance in the history list of an account. */
export interface HistoryRecord extends BalanceEntry {
  id: string;
  /** `manual` if the user entered the balance. */
  source?: string | null | undefined;
}

export interface DescribedRecord<Item extends HistoryRecord = HistoryRecord> {
  item: Item;
  /**
   * The change since the previous record, such as `10% Increase`. Empty if the previous balance was
   * 0.
   */
  description: string;
}
