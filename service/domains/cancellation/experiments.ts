/*
 * Declares two experiments with their variants. Each `everyone` value is one of that experiment's
 * own variants.
 */
import type { Experiments } from '../../domain.ts';

export default {
  'device-assisted-cancellations': { variants: ['off', 'on'], everyone: 'on' },
  'educational-guidance': {
    variants: ['off', 'tags', 'payday', 'goals', 'bill-negotiation', 'upcoming'],
    everyone: 'bill-negotiation',
  },
} satisfies Experiments;
