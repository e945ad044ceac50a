import type { Experiments } from '../../domain.ts';

export default {
  streaks: { variants: ['off', 'on'], users: { sam: 'on' } },
} satisfies Experiments;
