import { createMutation } from '~/graphql/createMutation';
import type { CreateManualAccountBalanceInput } from '~/graphql/schema.generated';
import { CreateManualAccountBalanceDocument } from './CreateManualAccountBalance.generated';

export const createManualAccountBalance = createMutation(() => ({
  query: CreateManualAccountBalanceDocument,
  // The cache needs the account's id to find the list that changes.
  wrap: (run) => (input: CreateManualAccountBalanceInput, accountNodeId: string) =>
    run({ input, accountNodeId }),
}));
