import type { Experiments } from '../../domain.ts';

export default {
  streaks: {
    variants: ['off', 'on'],
    everyone: 'on',
    // Off for the users of the speed tests, which wait until the dashboard shows an amount. With
    // streaks, the first card is a summary of the last week, without an amount.
    users: { thousand: 'off', twentythousand: 'off' },
  },
} satisfies Experiments;
