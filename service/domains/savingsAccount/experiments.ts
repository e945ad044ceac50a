import type { Experiments } from '../../domain.ts';

export default {
  // All variants but `off` lead to a "Coming soon" page, although the high-yield account exists
  // already.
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
