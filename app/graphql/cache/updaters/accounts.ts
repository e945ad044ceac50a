/*
 * Brings the cache up to date after mutations that create, change or delete account balances,
 * delete an account or add a Stripe payment method. Each updater picks the ids or objects it needs
 * from the mutation's arguments, variables or result and passes them to an edit function, which
 * works on the cache. The balance updaters share `editBalances`, which takes the account's id from
 * the variables.
 */
import type { Cache, UpdateResolver } from '@urql/exchange-graphcache';
import type {
  AddStripePaymentMethodInput,
  CreateManualAccountBalanceInput,
  DeleteManualAccountBalanceInput,
  DeleteManualAccountInput,
  UpdateManualAccountBalanceInput,
} from '../../schema.generated';
import { addManualAccountBalance } from '../edits/addManualAccountBalance';
import { addPaymentMethod } from '../edits/addPaymentMethod';
import { deleteManualAccountBalanceFromList } from '../edits/deleteManualAccountBalanceFromList';
import { deleteManualAccountFromList } from '../edits/deleteManualAccountFromList';
import { updateAccountBalance } from '../edits/updateAccountBalance';
import type { MutationUpdaters } from './types';

/**
 * Creates an updater for a mutation that passes the account's id in an extra variable. Only the
 * cache uses this variable.
 */
const editBalances =
  <Input>(edit: (cache: Cache, input: Input, accountNodeId: string) => void): UpdateResolver =>
  (_result, args, cache, { variables }) => {
    const accountNodeId = variables['accountNodeId'];
    // If the variable is missing or not a string, the edit is skipped and the cached balances stay
    // as they were.
    if (typeof accountNodeId === 'string') edit(cache, args['input'] as Input, accountNodeId);
  };

export const accountUpdaters: MutationUpdaters = {
  createManualAccountBalance:
    editBalances<CreateManualAccountBalanceInput>(addManualAccountBalance),
  updateManualAccountBalance: editBalances<UpdateManualAccountBalanceInput>(updateAccountBalance),
  deleteManualAccountBalance: editBalances<DeleteManualAccountBalanceInput>(
    (cache, { accountBalanceNodeId }, accountNodeId) =>
      deleteManualAccountBalanceFromList(cache, accountBalanceNodeId, accountNodeId),
  ),
  deleteManualAccount: (_result, { input }, cache) =>
    deleteManualAccountFromList(cache, (input as DeleteManualAccountInput).accountNodeId),
  addStripePaymentMethod: (result, { input }, cache, { optimistic }) => {
    // Waits for the service's response, so that an optimistic result never adds a payment method.
    if (optimistic) return;
    const { makeDefault } = input as AddStripePaymentMethodInput;
    // `!!` turns a missing or null `makeDefault` into false.
    addPaymentMethod(cache, result['addStripePaymentMethod'] as never, !!makeDefault);
  },
};
