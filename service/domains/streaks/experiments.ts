import type { Experiments } from '../../domain.ts';

export default {
  streaks: {
    variants: ['off', 'on'],
    everyone: 'on',
    // Streaks are off for the users of the speed tests. These tests wait for an amount, but with
    // streaks, the dashboard's first card shows none.
    users: { thousand: 'off', twentythousand: 'off' },
  },
} satisfies Experiments;
