/*
 * Declares three spending experiments. Each sets `everyone`: the first to 'in-app-no-activation',
 * the two with on and off to 'on'.
 */
import type { Experiments } from '../../domain.ts';

export default {
  'spend-monitor-activation': {
    variants: [
      'off',
      'in-app-no-activation',
      'in-app-with-activation',
      'dynamic-extended-onboarding',
      'standalone-onboarding',
    ],
    everyone: 'in-app-no-activation',
  },
  'spending-insights-screens': { variants: ['off', 'on'], everyone: 'on' },
  'refund-spending-visualization': { variants: ['off', 'on'], everyone: 'on' },
} satisfies Experiments;
