import type { Resolvers } from '../../schema.generated.ts';

const resolvers: Resolvers = {
  User: { hasActivatedSmartSavings: () => false },
};

export default resolvers;
