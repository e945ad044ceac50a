import { createMutation } from '~/graphql/createMutation';
import type { UpdateManualAccountBalanceInput } from '~/graphql/schema.generated';
import { UpdateManualAccountBalanceDocument } from './UpdateManualAccountBalance.generated';

export const updateManualAccountBalance = createMutation(() => ({
  query: UpdateManualAccountBalanceDocument,
  // The cache needs the account's id to find the list that changes.
  wrap: (run) => (input: UpdateManualAccountBalanceInput, accountNodeId: string) =>
    run({ input, accountNodeId }),
}));
