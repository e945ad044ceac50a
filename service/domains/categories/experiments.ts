/*
 * Declares two category experiments, each with the variants `off` and `on`.
 */
import type { Experiments } from '../../domain.ts';

export default {
  'custom-category-top-drawer': { variants: ['off', 'on'] },
  'transaction-category-ai-recommendation': { variants: ['off', 'on'] },
} satisfies Experiments;
