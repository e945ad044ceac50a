export interface SpendEntry {
  date: string;
  /** In cents; a refund is negative. */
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

/** In whole percent. Multiplied first, so that an exact half stays one. */
export const shareOf = (part: number, total: number): number =>
  total > 0 ? Math.round((part * 100) / total) : 0;
