/*
 * Passes a deleted subscription's id from the mutation's input to the edit that removes it from
 * the cached lists.
 */
import type { DeleteSubscriptionInput } from '../../schema.generated';
import { deleteSubscriptionFromLists } from '../edits/deleteSubscriptionFromLists';
import type { MutationUpdaters } from './types';

export const subscriptionUpdaters: MutationUpdaters = {
  deleteSubscription: (_result, { input }, cache) =>
    deleteSubscriptionFromLists(cache, (input as DeleteSubscriptionInput).subscriptionId),
};
