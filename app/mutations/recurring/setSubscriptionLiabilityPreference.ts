/*
 * Defines the mutation that sets the liability preference of a subscription.
 */
import { createMutation } from '~/graphql/createMutation';

import { SetSubscriptionLiabilityPreferenceDocument } from './SetSubscriptionLiabilityPreference.generated';

export const setSubscriptionLiabilityPreference = createMutation(
  () => SetSubscriptionLiabilityPreferenceDocument,
);
