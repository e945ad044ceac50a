import type { Experiments } from '../../domain.ts';

export default {
  // Announces the high-yield account as "Coming soon", except in the variant `off`. All users get
  // `off` by default, because they can already open the account.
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
