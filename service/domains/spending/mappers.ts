/*
 * Types the parent objects that the spending resolvers receive. `SpendProjection` is derived from
 * its function, so the two can't drift apart.
 */
import type { TransactionMetaCategory } from '../../schema.generated.ts';
import type { MonthLimit } from './spendLimit.ts';
import type { spendProjection } from './spendProjection.ts';

export type FlaggedTransaction = object;
export type TransactionMetaCategoryNode = { id: string; name: TransactionMetaCategory };
export type SpendLimit = MonthLimit;
export type SpendProjection = ReturnType<typeof spendProjection>;
