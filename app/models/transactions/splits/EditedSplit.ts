import type { IgnoredFrom, SplitStatus } from '~/graphql/schema.generated';

export interface SplitCategory {
  id: string;
  iconKey: string;
  label: string;
}

/**
 * The details that a new part of a split transaction copies from the whole transaction. The user
 * can change them for each part.
 */
export interface SplitDetails {
  category: SplitCategory | null;
  note: string | null;
  shortName: string;
  ignoredFrom: IgnoredFrom | null;
}

/** A row of the split editor. `amount` and `percentage` contain text as the user types it. */
export interface EditedSplit extends SplitDetails {
  /** The id of the stored part that the row changes. Missing for a new row. */
  id?: string | undefined;
  /** In dollars, never negative. */
  amount: string | null;
  percentage: string;
}

export interface SplitParent extends SplitDetails {
  id: string;
  name: string;
  /** In cents. Negative for money in. */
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
  /** Receives the id of the transaction to show after the split. */
  onSplitComplete: (transactionId: string) => void;
}
