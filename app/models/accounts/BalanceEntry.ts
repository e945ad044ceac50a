export interface BalanceEntry {
  /** A calendar day, such as 2024-03-09. */
  date: string;
  /** May be negative, for example if the account is overdrawn. */
  balanceCents: number;
  /**
   * Whether the balance is estimated. Charts show estimated balances, but the history list does
   * not.
   */
  isReckoned?: boolean;
}
