/** The API names its root types in its own way; the cache stores root fields under these names. */
export const QUERY_ROOT = 'RootQueryType';
export const MUTATION_ROOT = 'Mutation';
export const SUBSCRIPTION_ROOT = 'GqlSubscription';
