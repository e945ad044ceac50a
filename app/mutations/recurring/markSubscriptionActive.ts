/*
 * Defines the mutation that marks a subscription as active.
 */
import { createMutation } from '~/graphql/createMutation';

import { MarkSubscriptionActiveDocument } from './MarkSubscriptionActive.generated';

export const markSubscriptionActive = createMutation(() => MarkSubscriptionActiveDocument);
