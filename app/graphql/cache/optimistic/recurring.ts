/*
 * Predicts how subscriptions and their transactions look after a mutation. Attaching transactions
 * is the only case that reads the cache, because the transactions take over the subscription's
 * category. The other results come from the input and fixed values, and name just the fields that
 * change.
 */
import type {
  AttachTransactionsToSubscriptionInput,
  DeleteSubscriptionInput,
  MarkSubscriptionActiveInput,
  RemoveTransactionsFromSubscriptionInput,
  SetSubscriptionTransactionCategoryInput,
  SetUseMinimumDueInput,
} from '../../schema.generated';
import { readCached } from './readCached';
import type { OptimisticResult } from './types';

/**
 * Accepts a single id as well as a list: `'a'` becomes `['a']`, and `['a', 'b']` stays as it is,
 * because `flat` removes the added outer list.
 */
const toList = (ids: string | string[]): string[] => [ids].flat();

export const attachTransactionsToSubscription: OptimisticResult<
  AttachTransactionsToSubscriptionInput
> = ({ input }, cache) => {
  // Serves both as the key for the cache read and as the link that each attached transaction gets.
  const subscription = { __typename: 'Subscription', id: input.subscriptionNodeId };
  // This is a link to the category, not its data, so the fields need reads of their own. If the
  // subscription or its category is not cached, all three are null.
  const cached = readCached(cache, subscription, 'transactionCategory');
  const category = {
    __typename: 'TransactionCategory',
    id: readCached(cache, cached, 'id'),
    iconKey: readCached(cache, cached, 'iconKey'),
    label: readCached(cache, cached, 'label'),
  };
  return {
    __typename: 'AttachTransactionsToSubscriptionPayload',
    transactions: toList(input.transactionNodeIds).map((id) => ({
      __typename: 'Transaction',
      id,
      subscription,
      category,
    })),
  };
};

/**
 * Sets the link to null explicitly. If the field were left out, the result would not say that the
 * transactions have lost their subscription.
 */
export const removeTransactionsFromSubscription: OptimisticResult<
  RemoveTransactionsFromSubscriptionInput
> = ({ input }) => ({
  __typename: 'RemoveTransactionsFromSubscriptionPayload',
  transactions: toList(input.transactionNodeIds).map((id) => ({
    __typename: 'Transaction',
    id,
    subscription: null,
  })),
});

export const deleteSubscription: OptimisticResult<DeleteSubscriptionInput> = ({ input }) => ({
  __typename: 'DeleteSubscriptionPayload',
  deletedId: input.subscriptionId,
});

/**
 * Only the id comes from the input. Clearing `end_date` together with setting `active` keeps the
 * two fields from contradicting each other.
 */
export const markSubscriptionActive: OptimisticResult<MarkSubscriptionActiveInput> = ({
  input,
}) => ({
  __typename: 'MarkSubscriptionActivePayload',
  subscription: {
    __typename: 'Subscription',
    id: input.subscriptionId,
    end_date: null,
    active: true,
    manual: true,
  },
});

/**
 * Gives the category by its id alone, so its label and icon are not part of the prediction. The
 * empty `updatedTransactions` means that this result itself moves no transactions to the new
 * category.
 */
export const setSubscriptionTransactionCategory: OptimisticResult<
  SetSubscriptionTransactionCategoryInput
> = ({ input }) => ({
  __typename: 'SetSubscriptionTransactionCategoryPayload',
  subscription: {
    __typename: 'Subscription',
    id: input.subscriptionNodeId,
    transactionCategory: {
      __typename: 'TransactionCategory',
      id: input.transactionCategoryNodeId,
    },
  },
  updatedTransactions: [],
});

export const setUseMinimumDue: OptimisticResult<SetUseMinimumDueInput> = ({ input }) => ({
  __typename: 'SetUseMinimumDuePayload',
  subscription: {
    __typename: 'Subscription',
    id: input.subscriptionNodeId,
    useMinimumDue: input.useMinimumDue,
  },
});
