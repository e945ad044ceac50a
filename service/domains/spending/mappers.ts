import type { TransactionMetaCategory } from '../../schema.generated.ts';

export type FlaggedTransaction = object;
export type TransactionMetaCategoryNode = { id: string; name: TransactionMetaCategory };
export type SpendLimit = {
  day: string;
  amountInCents: number | null;
  incomeFallbackAmountInCents: number;
  spendLimitType: string;
};
export type SpendProjection = {
  status: string;
  spendProjectionEnabled: boolean;
  spendingCurve: number[];
};
