import type { UpdateResolver } from '@urql/exchange-graphcache';

/**
 * Functions that change cached lists, by mutation field. Each runs for the optimistic result and
 * again for the response.
 */
export type MutationUpdaters = Record<string, UpdateResolver>;
