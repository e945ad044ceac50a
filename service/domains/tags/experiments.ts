/*
 * Declares the tag management experiment and gives everyone the variant `on`.
 */
import type { Experiments } from '../../domain.ts';

export default {
  'improved-tags-management': { variants: ['off', 'on'], everyone: 'on' },
} satisfies Experiments;
