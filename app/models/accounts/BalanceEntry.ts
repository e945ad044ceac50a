/** An account's balance on one day. */
export interface BalanceEntry {
  /** A calendar day, such as 2024-03-09. */
  date: string;
  /** May be negative. */
  balanceCents: number;
  /** Drawn between amounts that are known, and listed nowhere. */
  isReckoned?: boolean;
}
