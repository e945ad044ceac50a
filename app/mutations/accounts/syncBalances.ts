import { createMutation } from '~/graphql/createMutation';
import { SyncBalancesDocument } from './SyncBalances.generated';

/** Requests new data from all linked banks. */
export const syncBalances = createMutation(() => ({
  query: SyncBalancesDocument,
  wrap: (run) => () => run({ input: {} }),
}));
