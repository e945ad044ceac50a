/*
 * Defines one experiment with two variants, where `everyone` is `on`.
 */
import type { Experiments } from '../../domain.ts';

export default {
  'new-linked-accounts-ui-march-2026': { variants: ['off', 'on'], everyone: 'on' },
} satisfies Experiments;
