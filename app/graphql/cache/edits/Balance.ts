/** What an account held, or owed, on a day. */
export interface Balance {
  /** ISO, without a time. */
  date: string;
  valueCents: number;
}
