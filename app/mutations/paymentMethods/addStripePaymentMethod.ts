/*
 * Defines the mutation that adds a payment method from Stripe.
 */
import { createMutation } from '~/graphql/createMutation';
import { AddStripePaymentMethodDocument } from './AddStripePaymentMethod.generated';

export const addStripePaymentMethod = createMutation(() => AddStripePaymentMethodDocument);
