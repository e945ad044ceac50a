/*
 * Declares one experiment with two variants, set to `on` for everyone.
 */
import type { Experiments } from '../../domain.ts';

export default {
  'account-sharing-settings-panel': { variants: ['off', 'on'], everyone: 'on' },
} satisfies Experiments;
