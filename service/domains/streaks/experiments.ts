import type { Experiments } from '../../domain.ts';

export default {
  streaks: {
    variants: ['off', 'on'],
    everyone: 'on',
    // The week's replay shows no amount, and the measurements wait for one.
    users: { thousand: 'off', twentythousand: 'off' },
  },
} satisfies Experiments;
