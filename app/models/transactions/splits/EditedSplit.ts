import type { IgnoredFrom, SplitStatus } from '~/graphql/schema.generated';

export interface SplitCategory {
  id: string;
  iconKey: string;
  label: string;
}

/** What a part takes over from the whole, and the user may change. */
export interface SplitDetails {
  category: SplitCategory | null;
  note: string | null;
  shortName: string;
  ignoredFrom: IgnoredFrom | null;
}

/** One row of the split editor. Its numbers are texts, as the user types them. */
export interface EditedSplit extends SplitDetails {
  /** Of the part that the row changes. A new row has none. */
  id?: string | undefined;
  /** Dollars without a sign. */
  amount: string | null;
  percentage: string;
}

export interface SplitParent extends SplitDetails {
  id: string;
  name: string;
  /** In cents, negative for money in. */
  amount: number;
  pending: boolean;
  splitTransactions: readonly (SplitDetails & {
    id: string;
    amount: number;
    splitStatus: SplitStatus | null;
  })[];
}

export interface SplitParams {
  parentTransaction: SplitParent;
  /** Gets the transaction to show from then on. */
  onSplitComplete: (transactionId: string) => void;
}
