import { createMutation } from '~/graphql/createMutation';
import type { DeleteManualAccountBalanceInput } from '~/graphql/schema.generated';
import { withRequestKey } from '~/graphql/withRequestKey';
import { DeleteManualAccountBalanceDocument } from './DeleteManualAccountBalance.generated';

export const deleteManualAccountBalance = createMutation(() => ({
  query: DeleteManualAccountBalanceDocument,
  // The cache finds the list to change by the account.
  wrap: (run) => (input: DeleteManualAccountBalanceInput, accountNodeId: string) =>
    withRequestKey('deleteManualAccountBalance', input, (keyed) =>
      run({ input: keyed, accountNodeId }),
    ),
}));
