/*
 * Defines the mutation that updates an existing subscription.
 */
import { createMutation } from '~/graphql/createMutation';

import { UpdateSubscriptionDocument } from './UpdateSubscription.generated';

export const updateSubscription = createMutation(() => UpdateSubscriptionDocument);
