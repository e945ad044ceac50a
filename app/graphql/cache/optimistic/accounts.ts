import type {
  CreateManualAccountBalanceInput,
  DeleteManualAccountBalanceInput,
  DeleteManualAccountInput,
  RequestEnableAccountInput,
  UpdateAccountInput,
  UpdateManualAccountBalanceInput,
} from '../../schema.generated';
import { readCached } from './readCached';
import type { OptimisticResult } from './types';

// The optimistic results of the balance mutations are empty. They only make the cache run the
// mutations' updaters at once instead of after the service's response.

export const createManualAccountBalance: OptimisticResult<
  CreateManualAccountBalanceInput
> = () => ({ __typename: 'CreateManualAccountBalancePayload' });

export const updateManualAccountBalance: OptimisticResult<
  UpdateManualAccountBalanceInput
> = () => ({ __typename: 'UpdateManualAccountBalancePayload' });

export const deleteManualAccountBalance: OptimisticResult<
  DeleteManualAccountBalanceInput
> = () => ({ __typename: 'DeleteManualAccountBalancePayload' });

export const deleteManualAccount: OptimisticResult<DeleteManualAccountInput> = ({ input }) => ({
  __typename: 'DeleteManualAccountPayload',
  deletedId: input.accountNodeId,
});

export const requestEnableAccount: OptimisticResult<RequestEnableAccountInput> = ({ input }) => ({
  __typename: 'RequestEnableAccountPayload',
  account: { __typename: 'Account', id: input.accountId, enabled: true },
});

export const updateAccount: OptimisticResult<UpdateAccountInput> = ({ input }, cache) => {
  const account = `Account:${input.accountId}`;
  return {
    __typename: 'UpdateAccountPayload',
    account: {
      __typename: 'Account',
      id: input.accountId,
      name:
        input.customName ||
        (readCached(cache, account, 'name', { ignoreCustomName: true }) ??
          // Without a custom name, the account gets its original name back. If the original name is
          // not cached, shows the current name until the service responds.
          readCached(cache, account, 'name')),
      customType: input.customType || readCached(cache, account, 'customType'),
      includeInNetWorth: input.includeInNetWorth ?? readCached(cache, account, 'includeInNetWorth'),
    },
  };
};
