import type { Experiments } from '../../domain.ts';

export default {
  'category-review-v2': {
    variants: ['off', 'show-merchant-name'],
    users: { sam: 'show-merchant-name' },
  },
  'financial-review-swipey-cards': { variants: ['off', 'on'], users: { sam: 'on' } },
} satisfies Experiments;
