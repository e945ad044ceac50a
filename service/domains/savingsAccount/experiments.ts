import type { Experiments } from '../../domain.ts';

export default {
  // Every variant except `off` announces the high-yield account as "Coming soon". By default, all
  // users get `off`, because the account already exists.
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
