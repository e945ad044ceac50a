/*
 * Takes whether a service is cancellable from its row.
 */
import type { Resolvers } from '../schema.ts';
import type { ServiceRow } from './support/rows.ts';

const resolvers: Resolvers = {
  Service: { cancellable: (row: ServiceRow) => row.is_cancellable },
};

export default resolvers;
