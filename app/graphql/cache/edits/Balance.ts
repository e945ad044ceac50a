/** The balance of an account, or the amount owed on it, on one day. */
export interface Balance {
  /** An ISO date without a time, such as `2026-01-31`. */
  date: string;
  valueCents: number;
}
