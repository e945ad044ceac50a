/*
 * Defines the mutation that deletes a subscription from the recurring charges.
 */
import { createMutation } from '~/graphql/createMutation';

import { DeleteSubscriptionDocument } from './DeleteSubscription.generated';

export const deleteSubscription = createMutation(() => DeleteSubscriptionDocument);
