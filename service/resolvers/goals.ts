/*
 * Answers the smart savings field with a constant false.
 */
import type { Resolvers } from '../schema.ts';

const resolvers: Resolvers = {
  User: { hasActivatedSmartSavings: () => false },
};

export default resolvers;
