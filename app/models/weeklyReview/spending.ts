export interface SpendEntry {
  date: string;
  /** In cents. Negative for a refund. */
  amount: number;
}

export interface NamedSpend {
  amount: number;
  merchantShortName: string | null;
  shortName: string;
}

export const TOP_COUNT = 3;
export const NO_DATA = 'No spending data available for this week.';

export const calculateTotalSpend = (entries: readonly { amount: number }[]): number =>
  entries.reduce((sum, { amount }) => sum + amount, 0);

export const merchantNameOf = (spend: NamedSpend): string =>
  spend.merchantShortName ?? spend.shortName;

/**
 * Returns whole percent. Multiplies before dividing, because `29 / 200 * 100` is
 * 14.499999999999998, which would be rounded to 14 instead of 15.
 */
export const shareOf = (part: number, total: number): number =>
  total > 0 ? Math.round((part * 100) / total) : 0;
