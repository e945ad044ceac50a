import { requirePerson } from '../../context.ts';
import { discover, joinByName } from '../../discover.ts';
import type { Nodes } from '../../domain.ts';
import type { Resolvers } from '../../schema.generated.ts';

let kinds: Map<string, Nodes[string]> | undefined;

/** Returns the type of a record. Each id begins with it, for example `budgetPlan_` or `alert_`. */
const kindOf = (id: string) => id.split('_')[0]!;

const resolvers: Resolvers = {
  RootQueryType: {
    node(_, { id }, context) {
      requirePerson(context);
      kinds ??= joinByName(discover<Nodes>('nodes'), (nodes) => nodes);
      return kinds.get(kindOf(id))?.(context, id) ?? null;
    },
  },
};

export default resolvers;
