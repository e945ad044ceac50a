/** An account's balance on one day. */
export interface BalanceEntry {
  /** A calendar day, such as 2024-03-09. */
  date: string;
  /** May be negative, for example if the account is overdrawn. */
  balanceCents: number;
  /**
   * Whether the balance is estimated from known ones. Charts show it, but the history list leaves
   * it out.
   */
  isReckoned?: boolean;
}
