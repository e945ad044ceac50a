import type { Resolvers } from '../../schema.generated.ts';

const resolvers: Resolvers = {
  Service: { cancellable: (row) => Boolean(row.is_cancellable) },
};

export default resolvers;
