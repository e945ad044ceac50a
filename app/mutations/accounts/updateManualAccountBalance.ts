import { createMutation } from '~/graphql/createMutation';
import type { UpdateManualAccountBalanceInput } from '~/graphql/schema.generated';
import { UpdateManualAccountBalanceDocument } from './UpdateManualAccountBalance.generated';

export const updateManualAccountBalance = createMutation(() => ({
  query: UpdateManualAccountBalanceDocument,
  // Passes `accountNodeId` only for the cache, which uses it to update the account's balance
  // history.
  wrap: (run) => (input: UpdateManualAccountBalanceInput, accountNodeId: string) =>
    run({ input, accountNodeId }),
}));
