/**
 * User resolvers receive just the id and look up everything else.
 */
export type User = { id: string };
