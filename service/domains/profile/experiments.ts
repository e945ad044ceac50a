/*
 * Defines the variants of each experiment, and gives the user `sam` a fixed variant in two of the
 * three.
 */
import type { Experiments } from '../../domain.ts';

export default {
  'referral-button-emphasis': {
    variants: ['off', 'GFP-red-alert'],
    users: { sam: 'GFP-red-alert' },
  },
  'widgets-in-settings': { variants: ['off', 'on'], users: { sam: 'on' } },
  'notifications-screen-consolidated-settings-03-24': { variants: ['off', 'on'] },
} satisfies Experiments;
