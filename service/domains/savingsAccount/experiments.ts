import type { Experiments } from '../../domain.ts';

export default {
  // It ends at "Coming soon", though the goals have that account.
  'hysa-positioning-vapor': {
    variants: [
      'off',
      'autopilot-savings',
      'high-interest-rate',
      'interest-rate-opportunity',
      'smart-buckets',
    ],
  },
  'hysa-extended-kyc-goals-vapor': { variants: ['off', 'on'] },
} satisfies Experiments;
