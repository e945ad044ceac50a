import { createMutation } from '~/graphql/createMutation';
import type { CreateManualAccountBalanceInput } from '~/graphql/schema.generated';
import { CreateManualAccountBalanceDocument } from './CreateManualAccountBalance.generated';

export const createManualAccountBalance = createMutation(() => ({
  query: CreateManualAccountBalanceDocument,
  // Passes `accountNodeId` only for the cache, which uses it to update the account's balance
  // history.
  wrap: (run) => (input: CreateManualAccountBalanceInput, accountNodeId: string) =>
    run({ input, accountNodeId }),
}));
