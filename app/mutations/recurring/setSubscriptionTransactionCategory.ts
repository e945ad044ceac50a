/*
 * Defines the mutation that sets the category for the transactions of a subscription.
 */
import { createMutation } from '~/graphql/createMutation';

import { SetSubscriptionTransactionCategoryDocument } from './SetSubscriptionTransactionCategory.generated';

export const setSubscriptionTransactionCategory = createMutation(
  () => SetSubscriptionTransactionCategoryDocument,
);
