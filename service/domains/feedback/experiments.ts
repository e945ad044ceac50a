/*
 * Declares the finance survey's experiment and switches it on for `sam`.
 */
import type { Experiments } from '../../domain.ts';

export default {
  'financial-improvement-survey-v1': { variants: ['off', 'on'], users: { sam: 'on' } },
} satisfies Experiments;
