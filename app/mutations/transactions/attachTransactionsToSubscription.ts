/*
 * Defines the mutation that attaches transactions to a subscription.
 */
import { createMutation } from '~/graphql/createMutation';
import { AttachTransactionsToSubscriptionDocument } from './AttachTransactionsToSubscription.generated';

export const attachTransactionsToSubscription = createMutation(
  () => AttachTransactionsToSubscriptionDocument,
);
