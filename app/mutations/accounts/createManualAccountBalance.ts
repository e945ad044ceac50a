import { createMutation } from '~/graphql/createMutation';
import type { CreateManualAccountBalanceInput } from '~/graphql/schema.generated';
import { CreateManualAccountBalanceDocument } from './CreateManualAccountBalance.generated';

export const createManualAccountBalance = createMutation(() => ({
  query: CreateManualAccountBalanceDocument,
  // The cache finds the list to change by the account.
  wrap: (run) => (input: CreateManualAccountBalanceInput, accountNodeId: string) =>
    run({ input, accountNodeId }),
}));
