import type { Resolvers } from '../../schema.generated.ts';

const resolvers: Resolvers = {
  User: {
    hasActivatedBudget: () => false,
    isEligibleForSavingsInBudgets: () => false,
  },
};

export default resolvers;
