/*
 * Lists two experiments and their variants; one sets `everyone` to `on`.
 */
import type { Experiments } from '../../domain.ts';

export default {
  'add-property-mortgage-flow': { variants: ['off', 'on'], everyone: 'on' },
  'debt-manager': { variants: ['off', 'on'] },
} satisfies Experiments;
