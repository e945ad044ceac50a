import { createMutation } from '~/graphql/createMutation';
import type { DeleteManualAccountBalanceInput } from '~/graphql/schema.generated';
import { withRequestKey } from '~/graphql/withRequestKey';
import { DeleteManualAccountBalanceDocument } from './DeleteManualAccountBalance.generated';

export const deleteManualAccountBalance = createMutation(() => ({
  query: DeleteManualAccountBalanceDocument,
  // Passes `accountNodeId` only for the cache, which uses it to update the account's balance
  // history.
  wrap: (run) => (input: DeleteManualAccountBalanceInput, accountNodeId: string) =>
    withRequestKey('deleteManualAccountBalance', input, (keyed) =>
      run({ input: keyed, accountNodeId }),
    ),
}));
