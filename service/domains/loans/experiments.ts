/*
 * Declares an experiment whose variant is "on" for everyone.
 */
import type { Experiments } from '../../domain.ts';

export default {
  'partnerships-velmor-loans-scrollable-intro': { variants: ['off', 'on'], everyone: 'on' },
} satisfies Experiments;
