/*
 * Defines the mutation that marks a subscription as paid.
 */
import { createMutation } from '~/graphql/createMutation';

import { MarkSubscriptionPaidDocument } from './MarkSubscriptionPaid.generated';

export const markSubscriptionPaid = createMutation(() => MarkSubscriptionPaidDocument);
