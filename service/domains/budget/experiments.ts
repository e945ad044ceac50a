/*
 * Declares two budget experiments, one of them with a fixed `everyone` variant.
 */
import type { Experiments } from '../../domain.ts';

export default {
  'budget-in-more-menu': { variants: ['off', 'on'], everyone: 'on' },
  'debug-budgets-ui': { variants: ['off', 'on'] },
} satisfies Experiments;
