/*
 * Declares two review experiments, each with an `everyone` value taken from its own variants.
 */
import type { Experiments } from '../../domain.ts';

export default {
  'category-review-v2': {
    variants: ['off', 'show-merchant-name'],
    everyone: 'show-merchant-name',
  },
  'financial-review-swipey-cards': { variants: ['off', 'on'], everyone: 'on' },
} satisfies Experiments;
