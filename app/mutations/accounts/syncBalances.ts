import { createMutation } from '~/graphql/createMutation';
import { SyncBalancesDocument } from './SyncBalances.generated';

/** Asks all banks for what is new. */
export const syncBalances = createMutation(() => ({
  query: SyncBalancesDocument,
  wrap: (run) => () => run({ input: {} }),
}));
