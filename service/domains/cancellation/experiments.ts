import type { Experiments } from '../../domain.ts';

export default {
  'device-assisted-cancellations': { variants: ['off', 'on'], users: { sam: 'on' } },
  'educational-guidance': {
    variants: ['off', 'tags', 'payday', 'goals', 'bill-negotiation', 'upcoming'],
    users: { sam: 'bill-negotiation' },
  },
} satisfies Experiments;
