import type { Resolvers } from '../../schema.generated.ts';
import { change, refuse } from '../../support/change.ts';
import { lookUp } from '../../support/lookUp.ts';

const resolvers: Resolvers = {
  Mutation: {
    toggleBatchIncludeInNetWorth: (_, { input }, context) =>
      change(context, (householdId) => {
        const type = lookUp({ checking: 'checking', home: 'mortgage' }, input.assetType);
        context.db
          .prepare(
            `UPDATE accounts SET include_in_net_worth = ? WHERE user_id = ? AND custom_type = ?`,
          )
          .run(
            Number(input.includeInNetWorth),
            householdId,
            type ?? refuse('assetType', 'Unknown'),
          );
        return {};
      }),
  },
};

export default resolvers;
