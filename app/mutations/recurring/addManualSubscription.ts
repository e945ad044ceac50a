/*
 * Defines the mutation that adds a subscription entered by hand.
 */
import { createMutation } from '~/graphql/createMutation';

import { AddManualSubscriptionDocument } from './AddManualSubscription.generated';

export const addManualSubscription = createMutation(() => AddManualSubscriptionDocument);
