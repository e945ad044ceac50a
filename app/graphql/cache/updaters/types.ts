import type { UpdateResolver } from '@urql/exchange-graphcache';

/** Changes to cached lists, by mutation field. They run for the optimistic answer and the real one. */
export type MutationUpdaters = Record<string, UpdateResolver>;
