/*
 * Defines the mutation that makes a payment method the default one.
 */
import { createMutation } from '~/graphql/createMutation';
import { SetDefaultPaymentMethodDocument } from './SetDefaultPaymentMethod.generated';

export const setDefaultPaymentMethod = createMutation(() => ({
  query: SetDefaultPaymentMethodDocument,
  // Callers can hand over a whole payment method, as only its `id` is sent.
  wrap:
    (run) =>
    ({ paymentMethod }: { paymentMethod: { id: string } }) =>
      run({ input: { id: paymentMethod.id } }),
}));
