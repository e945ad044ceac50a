/** The API's own names for its root types. The cache stores root fields under these names. */
export const QUERY_ROOT = 'RootQueryType';
export const MUTATION_ROOT = 'Mutation';
export const SUBSCRIPTION_ROOT = 'GqlSubscription';
