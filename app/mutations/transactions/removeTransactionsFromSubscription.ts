/*
 * Defines the mutation that takes transactions out of a subscription, without wrapping its run.
 */
import { createMutation } from '~/graphql/createMutation';
import { RemoveTransactionsFromSubscriptionDocument } from './RemoveTransactionsFromSubscription.generated';

export const removeTransactionsFromSubscription = createMutation(
  () => RemoveTransactionsFromSubscriptionDocument,
);
