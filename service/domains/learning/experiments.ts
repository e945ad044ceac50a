/*
 * Declares two experiments with the variants `off` and `on`, the first of them with `on` set for
 * everyone.
 */
import type { Experiments } from '../../domain.ts';

export default {
  'fin-ed-library': { variants: ['off', 'on'], everyone: 'on' },
  'hide-financial-education-dashboard-card': { variants: ['off', 'on'] },
} satisfies Experiments;
