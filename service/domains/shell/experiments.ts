/*
 * Lists two screen experiments with their variants; only the first sets `everyone`.
 */
import type { Experiments } from '../../domain.ts';

export default {
  'partnerships-screen-naming': { variants: ['off', 'perks', 'deals'], everyone: 'perks' },
  'pride-loading-progress-bar': { variants: ['off', 'on'] },
} satisfies Experiments;
