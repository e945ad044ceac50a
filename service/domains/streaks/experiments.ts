import type { Experiments } from '../../domain.ts';

export default {
  streaks: {
    variants: ['off', 'on'],
    everyone: 'on',
    // Off for the users of the speed measurements. These wait for an amount to appear, but the
    // weekly replay shows none.
    users: { thousand: 'off', twentythousand: 'off' },
  },
} satisfies Experiments;
