/** The sort orders of a transaction list. The API uses the same values. */
export const SortOptionValue = {
  MOST_RECENT: 'reverse:date',
  LEAST_RECENT: 'date',
  HIGH_TO_LOW: 'reverse:amount',
  LOW_TO_HIGH: 'amount',
} as const;

export type SortOptionValue = (typeof SortOptionValue)[keyof typeof SortOptionValue];
