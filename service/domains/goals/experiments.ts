import type { Experiments } from '../../domain.ts';

const ON = { variants: ['off', 'on'], everyone: 'on' };

export default {
  'open-goals-edit': ON,
  'financial-goals-bonuses-onboarding': ON,
  'financial-goals-name-validation': ON,
  'financial-goals-withdrawal-balance-improvements': ON,
  'financial-goals-open-goals-onboarding-funnel': {
    variants: [
      'off',
      'open-goals-interstitial',
      'financial-goals-upsell',
      'new-intro-financial-goals-upsell',
    ],
    everyone: 'new-intro-financial-goals-upsell',
  },
  // Off by default, because this feature does not exist yet. Its screens only lead to a waitlist.
  'financial-goals-onboarding-bring-your-own-account-vapor': { variants: ['off', 'on'] },
  'financial-goals-v1.0-savings-tab': { variants: ['off', 'on'] },
} satisfies Experiments;
