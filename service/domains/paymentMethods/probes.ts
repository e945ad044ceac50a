/*
 * Supplies sample card tokens; `regional` is not among the known brands, so that card is named
 * `Card`.
 */
import type { Probes } from '../../domain.ts';

export default {
  ids: {
    paymentMethod: {
      sql: 'SELECT id FROM payment_methods WHERE user_id = ?',
      names: ['SetDefaultPaymentMethodInput.id'],
    },
  },
  notIds: ['stripeSourceId'],
  words: { 'AddStripePaymentMethodInput.stripeSourceId': ['tok_regional_7777_1240_x'] },
  values: { stripeSourceId: 'tok_visa_4242_1240_x' },
} satisfies Probes;
