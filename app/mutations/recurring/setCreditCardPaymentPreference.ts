/*
 * Defines the mutation that sets the user's payment preference for a credit card.
 */
import { createMutation } from '~/graphql/createMutation';

import { SetCreditCardPaymentPreferenceDocument } from './SetCreditCardPaymentPreference.generated';

export const setCreditCardPaymentPreference = createMutation(
  () => SetCreditCardPaymentPreferenceDocument,
);
