import { createMutation } from '~/graphql/createMutation';
import type { UpdateManualAccountBalanceInput } from '~/graphql/schema.generated';
import { UpdateManualAccountBalanceDocument } from './UpdateManualAccountBalance.generated';

export const updateManualAccountBalance = createMutation(() => ({
  query: UpdateManualAccountBalanceDocument,
  // The cache finds the list to change by the account.
  wrap: (run) => (input: UpdateManualAccountBalanceInput, accountNodeId: string) =>
    run({ input, accountNodeId }),
}));
