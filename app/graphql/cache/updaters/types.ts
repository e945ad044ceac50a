import type { UpdateResolver } from '@urql/exchange-graphcache';

/**
 * Functions that update the cache after a mutation, by mutation field, such as `renameTransaction`.
 * A function runs for the optimistic result, if there is one, and again for the response.
 */
export type MutationUpdaters = Record<string, UpdateResolver>;
