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

// The balance mutations return no fields here, because their updaters change the cache. Without an
// optimistic result, an updater would run only after the service has responded.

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
          // If the original name is not cached, shows the previous name until the service responds.
          readCached(cache, account, 'name')),
      customType: input.customType || readCached(cache, account, 'customType'),
      includeInNetWorth: input.includeInNetWorth ?? readCached(cache, account, 'includeInNetWorth'),
    },
  };
};
