import { createMutation } from '~/graphql/createMutation';
import type { DeleteManualAccountBalanceInput } from '~/graphql/schema.generated';
import { withRequestKey } from '~/graphql/withRequestKey';
import { DeleteManualAccountBalanceDocument } from './DeleteManualAccountBalance.generated';

export const deleteManualAccountBalance = createMutation(() => ({
  query: DeleteManualAccountBalanceDocument,
  // The cache needs the account's id to find the list that changes.
  wrap: (run) => (input: DeleteManualAccountBalanceInput, accountNodeId: string) =>
    withRequestKey('deleteManualAccountBalance', input, (keyed) =>
      run({ input: keyed, accountNodeId }),
    ),
}));
