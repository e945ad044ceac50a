/*
 * Declares the experiments around bill negotiation by their variants. One also names a variant
 * under `everyone`, and another carries the texts that belong to its 'on' variant.
 */
import type { Experiments } from '../../domain.ts';

export default {
  'bill-negotiation-percentage-cut-v1': {
    variants: ['off', 'default-30-40-50', 'default-35-40-50', 'default-35-40-50-min-35', 'min-35'],
    everyone: 'default-35-40-50',
  },
  'bill-negotiation-reduce-friction': { variants: ['off', 'on'] },
  'bill-negotiation-offer-card-headline-and-subtext': {
    variants: ['off', 'on'],
    texts: {
      on: {
        value: 'Pay less for the same service',
        value2: 'We ask your providers for a better price.',
      },
    },
  },
} satisfies Experiments;
