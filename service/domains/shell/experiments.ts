import type { Experiments } from '../../domain.ts';

export default {
  'partnerships-screen-naming': { variants: ['off', 'perks'], everyone: 'perks' },
} satisfies Experiments;
