import type { Cache, ResolveInfo } from '@urql/exchange-graphcache';

/** An object that the cache merges into the one of the same type and id. */
export interface OptimisticObject {
  __typename: string;
  [field: string]: unknown;
}

/**
 * What a mutation will most likely answer, shown until it does. Null shows nothing. Objects carry
 * their `__typename` and `id`; fields that are left out stay as they are.
 */
export type OptimisticResult<Input> = (
  args: { input: Input },
  cache: Cache,
  info: ResolveInfo,
) => OptimisticObject | null;
