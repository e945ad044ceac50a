import type { Resolver, ResolverConfig } from '@urql/exchange-graphcache';
import { getScrambledResolvers } from './getScrambledResolvers';
import { QUERY_ROOT } from './rootTypes';

/** The resolver `node` looks for cached objects of these types, in this order. */
const NODE_TYPES = [
  'Transaction',
  'TransactionCategory',
  'Subscription',
  'Service',
  'BalanceAlert',
];

/**
 * Finds an object by its id if a list has already loaded it, so that its detail screen opens at
 * once.
 */
const node: Resolver = (_parent, args, cache) => {
  for (const typename of NODE_TYPES) {
    const reference = `${typename}:${args['id'] as string}`;
    const id = cache.resolve(reference, 'id');
    if (id !== null && id !== undefined) return reference;
  }
  return cache.resolve(QUERY_ROOT, 'node', args) as string | null | undefined;
};

export const resolversConfig = (isScrambled: boolean): ResolverConfig => ({
  [QUERY_ROOT]: { node },
  ...(isScrambled && getScrambledResolvers()),
});
