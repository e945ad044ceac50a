import type { Experiments } from '../../domain.ts';

export default {
  'hysa-positioning-vapor': {
    variants: [
      'off',
      'autopilot-savings',
      'high-interest-rate',
      'interest-rate-opportunity',
      'smart-buckets',
    ],
    everyone: 'high-interest-rate',
  },
  'hysa-extended-kyc-goals-vapor': { variants: ['off', 'on'] },
} satisfies Experiments;
