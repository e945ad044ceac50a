/*
 * Answers two budget fields of a user with a constant false.
 */
import type { Resolvers } from '../schema.ts';

const resolvers: Resolvers = {
  User: {
    hasActivatedBudget: () => false,
    isEligibleForSavingsInBudgets: () => false,
  },
};

export default resolvers;
