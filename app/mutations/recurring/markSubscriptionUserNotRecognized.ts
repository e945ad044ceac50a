/*
 * Defines the mutation that marks a subscription as one the user doesn't recognize.
 */
import { createMutation } from '~/graphql/createMutation';

import { MarkSubscriptionUserNotRecognizedDocument } from './MarkSubscriptionUserNotRecognized.generated';

export const markSubscriptionUserNotRecognized = createMutation(
  () => MarkSubscriptionUserNotRecognizedDocument,
);
