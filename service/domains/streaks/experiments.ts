import type { Experiments } from '../../domain.ts';

export default {
  streaks: {
    variants: ['off', 'on'],
    everyone: 'on',
    // Off for the users of the speed measurements, because these measurements wait for an amount to
    // appear, and the weekly replay shows none.
    users: { thousand: 'off', twentythousand: 'off' },
  },
} satisfies Experiments;
